using Game.Combat;
using Game.Combat.RunningGear;

namespace Game.Battle.Chapters.E4;

/// <summary>A crown that has lost its head. It flies off in a high arc, and comes down on the player's: he is king now.</summary>
sealed class Heirloom : Component
{
    /// <summary>Seconds in the air, metres at its highest, and degrees per second.</summary>
    const float Flight = 3, High = 5, Spin = 400;

    /// <summary>Metres above his turret, for whatever he has on his roof; and how hard it comes down, in metres per second.</summary>
    const float Hover = 1.05f, Fall = 7;

    /// <summary>Metres from one crown to the next, and by how much each leans more than the one below it: metres for each metre per second.</summary>
    const float Step = 0.42f, Lean = 0.016f;

    static readonly Color Gold = Color.Hex(0xFFD25A);

    readonly PointLight light = new() { Color = Gold, Strength = 3, Radius = 7 };
    readonly Glow shine = new() { Color = Gold * 0.6f, Radius = 1.6f };

    Spring bounce = new(150, 6);
    float flown;
    Vector3 from, lean;

    /// <summary>Whether it also lights the floor when he has it.</summary>
    public bool Shines { get; init; } = true;

    /// <summary>How many crowns he wears already.</summary>
    public int Place { get; init; }

    public event Action<SceneObject>? Landed;

    protected override void OnStart()
    {
        from = Object.Position;
        Object.Add(new SceneObject("shine", at: new(0, 0.5f, 0)) { shine, light });
    }

    /// <remarks>If he is not there, it waits for him in the air.</remarks>
    protected override void OnLateUpdate()
    {
        if (NetTankBody.Player is not { } player)
            return;
        lean = Space.Lerp(lean, player.RigidBody!.Velocity with { Y = 0 } * -Lean, 5 * Time.Delta);
        var head = player.Object.Part("turret").Position + new Vector3(0, Hover + Place * Step, 0) + lean * (Place * Place);
        if (flown < 1)
        {
            flown = Math.Min(1, flown + Time.Delta / Flight);
            Object.Position = Vector3.Lerp(from, head, Ease.Smooth(flown)) + new Vector3(0, 4 * High * flown * (1 - flown), 0);
            Object.LocalRotation = Space.Turn(0, Spin * flown * Flight) * Space.Turn(30 * (1 - flown), 0, 0);
            if (flown < 1)
                return;
            shine.IsEnabled = false;
            light.IsEnabled = Shines;
            bounce.Push(-Fall);
            player.Object.FindBelow<DamperBody>()?.Bump(3);
            Landed.Tell(player.Object);
        }
        bounce.Follow(0, Time.Delta);
        Object.Position = head + new Vector3(0, bounce.Value, 0);
    }
}
