using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Combat.Sounds;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battle.Chapters.E5;

/// <summary>An iron keg full of powder. A shot lights it, and it flies into the arms of the <see cref="Collector"/>. He is delighted, until he reads the label.</summary>
sealed class Keg : ShotTrigger
{
    /// <summary>How near the Collector must be to want a burning keg, in metres.</summary>
    const float Greed = 15;

    /// <summary>What it does to him, and for how many seconds he does not know where he is then.</summary>
    const int Blow = 1800;
    const float Dazed = 4;

    /// <summary>Seconds: it rattles, flies, is hugged, and then another one comes.</summary>
    const float Rattling = 0.35f, Flight = 0.65f, Hug = 1.2f, Rest = 16;

    /// <summary>Of the hug, until he reads the label.</summary>
    const float Joy = 0.65f;

    /// <summary>From how far away the player would not see him, in metres; and the seconds for which he is shown the smoke.</summary>
    const float Beyond = 9, Aftermath = 0.9f;

    /// <summary>Metres: how high it flies, and from where the next one falls.</summary>
    const float Arc = 3, Sky = 9;

    /// <summary>Seconds for which that falls, and how near nobody may stand then, in metres.</summary>
    const float Fall = 0.5f, Clear = 2.2f;

    /// <summary>How a fuse burns.</summary>
    static readonly ParticleRecipe Fizz = new()
    {
        Look = ParticleLook.Spark, Rate = 80, Life = new(0.15f, 0.4f), Spread = new(0, 80), Speed = new(2, 6), Drag = 3, Fall = 5,
        Colors = [Color.Hex(0xFFE9A0), Color.Hex(0xFFB02E)], Size = new(0.04f, 0.07f), Shine = 1,
    };

    bool isHere = true;
    SceneObject spark = null!;
    Collector? magnet;

    public required SceneObject Look { get; init; }

    /// <summary>As long as he lives, and is near enough.</summary>
    public override bool IsReady => isHere && Magnet is { } magnet && Vector3.Distance(magnet.Object.Position, Object.Position) < Greed;

    NetTankBody? Magnet => magnet.Alive() is { Tank: { hp: > 0 } tank } ? tank : null;

    public static SceneObject Build()
    {
        var look = Model.Of<KegModel>().Stand();
        return new("keg") { new Obstacle { Size = KegModel.Size }, look, new Keg { Look = look } };
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        spark = Look.Part("spark");
        spark.Add(new Particles { Recipe = Fizz });
        spark.Add(new Glow { Color = Color.Hex(0xFFB02E), Radius = 1.2f });
        spark.SetActive(false);
    }

    protected override void OnStart() => magnet = Scene.Find<Collector>();

    protected override void OnHit()
    {
        if (Magnet is { } magnet)
            Run(Visit(magnet));
    }

    /// <summary>It leans towards him if it would fly there.</summary>
    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched || !isHere)
            return;
        var lean = IsReady ? 6 + 2 * MathF.Sin((float)(Time.Now * 31 % Math.Tau)) : 0;
        var way = lean > 0 ? (Magnet!.Object.Position - Object.Position) with { Y = 0 } : default;
        Look.Rotation = lean > 0 ? Quaternion.CreateFromAxisAngle(Vector3.Cross(Vector3.UnitY, way).Normalised(), float.DegreesToRadians(lean)) : Quaternion.Identity;
    }

    IEnumerator<Wait> Visit(NetTankBody magnet)
    {
        isHere = false;
        spark.SetActive(true);
        HouseSounds.Hiss.PlayAt(Object.Position, pitch: 1.4f);
        BattlefieldSounds.Rattle.PlayAt(Object.Position);
        for (var age = 0f; age < Rattling; age += Time.Delta)
        {
            Look.LocalRotation = Space.Turn(9 * MathF.Sin(age * 60), 0, 9 * MathF.Cos(age * 47));
            yield return Wait.Frame;
        }
        Object.Get<Obstacle>().IsThere = false;
        TurretSounds.Pull.PlayAt(Object.Position);
        ShowOnce(magnet);
        for (var share = 0f; share < 1; share += Time.Delta / Flight)
        {
            Look.Position = Vector3.Lerp(Object.Position, ArmsOf(magnet), share) + new Vector3(0, Arc * 4 * share * (1 - share), 0);
            Look.Rotation = Space.Turn(360 * share, 0);
            yield return Wait.Frame;
        }
        for (var embrace = Embrace(magnet); magnet.hp > 0 && embrace.MoveNext();)
            yield return embrace.Current;
        Burst(magnet);
        yield return Wait.Seconds(Rest);
        yield return Wait.Until(() => BaseLifeObject.LifeObjectsPool.TrueForAll(life => Vector3.Distance(life.Object.Position, Object.Position) > Clear));
        Look.SetActive(true);
        Look.LocalRotation = Quaternion.Identity;
        for (var share = 0f; share < 1; share += Time.Delta / Fall)
        {
            Look.LocalPosition = new(0, Sky * (1 - share * share), 0);
            yield return Wait.Frame;
        }
        Look.LocalPosition = default;
        ImpactSounds.Steel.PlayAt(Object.Position, pitch: 0.6f);
        Template.Make("Effects/Dust", at: Scene.Active.PointToLocal(Object.Position));
        (isHere, Object.Get<Obstacle>().IsThere) = (true, true);
    }

    /// <summary>The first time, the player sees what comes of it, however far away that is.</summary>
    void ShowOnce(NetTankBody magnet)
    {
        if (this.magnet!.HasHugged || NetTankBody.Player is not { } player || Vector3.Distance(player.Object.Position, magnet.Object.Position) < Beyond)
            return;
        this.magnet.HasHugged = true;
        Glance.At(magnet.Object, Flight + Hug + Aftermath);
    }

    /// <summary>He shakes it for joy, and turns it round.</summary>
    IEnumerator<Wait> Embrace(NetTankBody magnet)
    {
        TurretSounds.Clank.PlayAt(Look.Position);
        var hull = magnet.Object.FindBelow<DamperBody>();
        hull?.Bump(1.5f);
        if (magnet.Object.Find<Dazzled>() == null)
            magnet.Object.Add(new Dazzled { Seconds = Hug - 2 * Time.Step, Weakness = 1, Marvel = Look });
        Scene.Active.Add(new SceneObject("heart", scale: new(0.01f)) { Model.Of<HeartModel>().Stand(), new Notice { Head = magnet } });
        var hasRead = false;
        for (var age = 0f; age < Hug; age += Time.Delta)
        {
            Look.Position = ArmsOf(magnet);
            Look.Rotation = magnet.Object.Rotation * Space.Turn(-50 * Ease.Between(Joy - 0.3f, Joy, age), 0, hasRead ? 0 : 14 * MathF.Sin(age * 20));
            if (!hasRead && age > Joy)
            {
                hasRead = true;
                Notice.Over(magnet);
                hull?.HeadUp(true);
            }
            yield return Wait.Frame;
        }
    }

    void Burst(NetTankBody magnet)
    {
        Template.Make("Effects/Explosion", at: Scene.Active.PointToLocal(Look.Position));
        ImpactSounds.LargeExplosion.PlayAt(Look.Position);
        CameraController.instance.Alive()?.ShakeCamera();
        Look.SetActive(false);
        spark.SetActive(false);
        Foes.Hurt(magnet, Blow);
        Dazzled.Blind(magnet, Dazed);
    }

    static Vector3 ArmsOf(NetTankBody magnet) => magnet.Object.PointToWorld(new(0, 0.6f, 1.5f));
}
