using Game.Combat;
using Game.Combat.Paints;
using Game.Combat.Projectiles;

namespace Game.Battle.Chapters.E5;

/// <summary>A tank has blue paint on its tracks, and on its next shells. A drop below it stands for each that is still to hit.</summary>
sealed class WetPaint : VComponent
{
    const int Shells = 3;

    /// <summary>Seconds for which the tracks print.</summary>
    const float Printing = 3;

    /// <summary>Metres from the middle of the tank to that of a track.</summary>
    const float Track = 0.65f;

    readonly SceneObject[] tracks = [Print(-1), Print(1)];
    SceneObject drops = null!;
    double isWetUntil;

    /// <summary>How many shells are still to hit somebody.</summary>
    public int Left { get; private set; }

    static SceneObject Print(int side) => new("wet track", at: new(side * Track, 0.1f, 0)) { new GroundTrail { Color = TeamColors.Own.Fade(0.8f), Width = 0.4f, Seconds = 9 } };

    /// <summary>The tank drives through the paint: its next shells are painted.</summary>
    public void Refill() => (Left, isWetUntil) = (Shells, Time.Now + Printing);

    /// <summary>Something was hit. False if there was no paint on the shell.</summary>
    public bool Use()
    {
        if (Left == 0)
            return false;
        Left--;
        return true;
    }

    protected override void OnCreate()
    {
        foreach (var track in tracks)
            Object.Add(track);
        drops = Scene.Active.Add(new SceneObject("drops") { Model.Of<PaintDropsModel>().Stand() });
    }

    protected override void OnEnable() => FlyerExplosionObject.onFlyerObjectInit += OnFire;
    protected override void OnDisable() => FlyerExplosionObject.onFlyerObjectInit -= OnFire;
    protected override void OnDestroy() => drops.Alive()?.Destroy();

    void OnFire(FlyerExplosionObject shell)
    {
        if (Left > 0 && shell.MyDamageSource == Object)
            Scene.Active.Add(new SceneObject("drips") { new Drips { Shell = shell } });
    }

    protected override void OnLateUpdate()
    {
        const float Below = 1.5f, Nearer = 2;
        foreach (var track in tracks)
            track.SetActive(Time.Now < isWetUntil);
        for (var i = 0; i < Shells; i++)
            drops.Part($"drop {i}").SetActive(i < Left && Object.Get<BaseLifeObject>().hp > 0);
        if (Camera.Main?.Object is not { } view)
            return;
        drops.Rotation = view.Rotation;
        drops.Position = Object.Position - drops.Up * Below - drops.Forward * Nearer;
    }

    /// <summary>What falls off a painted shell on its way, and where that bursts.</summary>
    sealed class Drips : Component
    {
        static readonly ParticleRecipe Trail = new()
        {
            RatePerMetre = 7, Life = new(0.3f, 0.6f), Room = new(0.12f), Spread = new(0, 180), Speed = new(0, 1), Fall = 9,
            Colors = [TeamColors.Own, Color.Lerp(TeamColors.Own, Color.White, 0.3f)], Size = new(0.1f, 0.24f), Growth = new(1, 0.4f), FadeOut = 0.2f,
        };

        public required FlyerExplosionObject Shell { get => field.Alive()!; init; }

        protected override void OnCreate()
        {
            Object.Position = Shell.Object.Position;
            Object.Add(new Particles { Recipe = Trail });
        }

        protected override void OnLateUpdate()
        {
            if (Shell is { Exploded: false } shell)
            {
                Object.Position = shell.Object.Position;
                return;
            }
            PaintSplat.At(Object.Position);
            Object.Destroy();
        }
    }
}
