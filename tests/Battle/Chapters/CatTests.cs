using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Levels;
using Game.Battle.Peers;
using Game.Battle.Screens;
using Game.Combat;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Battle.Chapters;

public sealed class CatTests
{
    static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    static void Enter()
    {
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Game_SA_E3_4");
        Frames(5 * Second);
    }

    /// <summary>Who only drives wins: his enemies fire, and the cat minds.</summary>
    [GameTest]
    public void The_cat_wins_for_who_does_not_shoot([Range(1, 3)] int seed)
    {
        Chance.Source = new Random(seed).NextDouble;
        Enter();
        var (mouse, seconds, ownShots) = (Scene.Active.Add(new Mouse()), 0, 0);
        FlyerExplosionObject.onFlyerObjectInit += Count;
        for (; seconds < 300 && NetGameController.instance!.StandAloneGameState != StandAloneState.GameOverVictory; seconds++)
            Frames(Second);
        FlyerExplosionObject.onFlyerObjectInit -= Count;
        TestContext.Out.WriteLine($"{seconds} s, {mouse.Deaths} deaths, {GameOverDetector.Instance!.EnemiesLeft} left");
        Assert.That(GameOverDetector.Instance!.EnemiesLeft, Is.Zero);
        Assert.That(ownShots, Is.Zero);

        void Count(FlyerExplosionObject shell) => ownShots += shell.MyDamageSource == Player.Object ? 1 : 0;
    }

    /// <summary>Drives about and does nothing else: from one end of the kitchen to the other, and back.</summary>
    sealed class Mouse : Component
    {
        readonly List<Vector3> way = [];
        int round;

        public int Deaths { get; private set; }

        protected override void OnFixedUpdate()
        {
            if (Player is not { hp: > 0 } || NetGameController.instance is not { state: GameState.InGame })
                return;
            var here = Player.Object.Position;
            while (way.Count > 0 && Flat(way[0] - here).Length() < 0.6f)
                way.RemoveAt(0);
            if (way.Count == 0)
                NavGround.instance!.FindPath(here, NavGround.instance.Nearest(Corners[round++ % Corners.Length]), way);
            else
                Player.ApplyMoveTowards(Flat(way[0] - here), 1);
        }

        static readonly Vector3[] Corners = [new(-20, 0, -3), new(-12, 0, -12), new(2, 0, -8), new(12, 0, -12), new(2, 0, -12), new(-12, 0, -5)];

        protected override void OnUpdate()
        {
            if (NetGameController.instance?.StandAloneGameState != StandAloneState.DelayingTryRevive || Time.Scale > 0)
                return;
            Deaths++;
            way.Clear();
            ReviveView.Instance!.OnReviveButtonClick();
        }

        static Vector2 Flat(Vector3 way) => new(way.X, way.Z);
    }
}
