using Game.Combat;
using Game.Combat.Driving;

namespace Game.Battle.Hud;

/// <summary>
/// The skills of the player's tank as round keys, for finger and mouse. Each shows its pause, and its key on the keyboard. Most tanks have none.
/// </summary>
sealed class SkillKeys : VComponent
{
    /// <summary>How far before the tank a skill goes that needs a place, in metres: the finger is on the key.</summary>
    const float Ahead = 9;

    public required SkillKey First { get; init; }
    public required SkillKey Second { get; init; }

    public static UiObject Build() => new("skills", Anchor.BottomRight, at: new(-30, 126), size: new(220, 110))
    {
        new Row { Align = 1, Gap = 18 },
        SkillKey.Build(Tone.Blue, Key.E, out var second),
        SkillKey.Build(Tone.Green, Key.Q, out var first),
        new SkillKeys { First = first, Second = second },
    };

    protected override void OnUpdate()
    {
        var player = NetTankBody.Player;
        First.Show(player, 0);
        Second.Show(player, 1);
    }

    protected override void OnCreate() => (First.Used, Second.Used) = (static () => Use(0), static () => Use(1));

    static void Use(int place)
    {
        if (BaseCampObject.localCampObject is not NetTankBody tank || tank.Object.Find<JoyStickController>() is not { Activated: true })
            return;
        var way = tank.turret?.Object.Forward ?? tank.Object.Forward;
        var seen = Camera.Main?.ToScreen(tank.Object.Position + way * Ahead) ?? default;
        tank.SkillAt(place)?.Use(new(seen.X, seen.Y));
    }
}
