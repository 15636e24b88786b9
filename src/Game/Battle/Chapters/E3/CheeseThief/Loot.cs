using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Damages;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// Lets a thief carry off the hidden cube on his tail. Nobody else can take it until he is hit: then it falls down beside him. Whoever wants it had better be quick,
/// as he comes back for it. The last enemy's loot goes to whoever has beaten him: then the level is won.
/// </summary>
sealed class Loot : VComponent
{
    /// <summary>Metres: how near he must be to take it, how high he carries it and how far behind his head, and how far it falls.</summary>
    const float Reach = 1.8f, High = 0.55f, Behind = 1.75f, Throw = 3;

    SceneObject? cube;
    Hop? hop;

    Larder? Larder => field ??= Scene.Find<Larder>();
    NetTankBody Thief => field ??= Object.Get<NetTankBody>();

    protected override void OnStart()
    {
        cube = Scene.Find<CubeBonus>()?.Object;
        cube?.Get<Collider>().IsEnabled = false;
        Thief.onGotDamageInfo += Drop;
    }

    protected override void OnDestroy() => Thief.onGotDamageInfo -= Drop;

    protected override void OnLateUpdate()
    {
        if (cube.Alive() is not { IsActive: true } loot || CubeBonus.gotCubeBonus)
        {
            Larder?.Loot = null;
            return;
        }
        if (hop == null)
        {
            if (loot.Find<Hop>() != null || Vector3.Distance(loot.Position with { Y = 0 }, Object.Position with { Y = 0 }) > Reach)
                return;
            loot.Get<Collider>().IsEnabled = false;
            Larder?.Loot = null;
            hop = loot.Add(new Hop());
            Notice.Over(Thief);
            BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: 1.5f);
        }
        hop.To = Object.Position + new Vector3(0, High, 0) - Object.Forward * Behind;
    }

    void Drop(HPModifyInfo info)
    {
        if (info.reduceHp <= 0 || hop == null || cube.Alive() is not { } loot)
            return;
        if (Thief.hp <= 0 && GameOverDetector.Instance is { EnemiesLeft: 1 })
        {
            loot.Get<CubeBonus>().Take();
            return;
        }
        var aside = Object.Position + Vector3.Transform(new(0, 0, Throw), Space.Turn(0, Chance.Between(0f, 360)));
        var place = NavGround.instance is { } ground && Larder is { } larder ? ground.NearestOn(ground.IslandAt(larder.Cheese), aside) : aside; // not on a wall
        loot.Remove(hop);
        loot.Add(new Hop { To = place, FreesIt = true });
        Larder?.Loot = place;
        hop = null;
        BattlefieldSounds.Pickup.PlayAt(Object.Position);
    }

    /// <summary>Brings the cube somewhere in one jump, and keeps it there.</summary>
    sealed class Hop : Component
    {
        /// <summary>Seconds, and how high it goes in metres.</summary>
        const float Duration = 0.55f, Height = 2.4f;

        Vector3 from;
        float flown;

        public Vector3 To { get; set; }

        /// <summary>Whether anybody may take it when it is there.</summary>
        public bool FreesIt { get; init; }

        protected override void OnCreate() => from = Object.Position;

        protected override void OnLateUpdate()
        {
            flown = Math.Min(1, flown + Time.Delta / Duration);
            Object.Position = Vector3.Lerp(from, To, flown) + new Vector3(0, Height * 4 * flown * (1 - flown), 0);
            if (flown < 1 || !FreesIt)
                return;
            Object.Get<Collider>().IsEnabled = true;
            Object.Remove(this);
        }
    }
}
