using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E6;

/// <summary>One of the computer's tanks cannot stand water. When it is deep it only fizzles, feels every hit more, and holds on to the next best thing that swims.</summary>
sealed class WetPowder : VComponent
{
    /// <summary>Metres of water, and how many times as much a hit does then.</summary>
    const float Deep = 0.4f, Weakness = 4;

    /// <summary>Metres: from how far it grabs something, and how far from its middle it holds that.</summary>
    const float Grasp = 7, Arm = 1.9f;

    /// <summary>Metres per second for each metre that is missing.</summary>
    const float Pull = 3;

    /// <summary>Seconds from one try to fire to the next.</summary>
    const float Try = 1.7f;

    static readonly ParticleRecipe Steam = new()
    {
        Burst = 9, Life = new(0.5f, 1.1f), Spread = new(0, 40), Speed = new(0.6f, 1.8f), Drag = 2, Rise = 0.9f, Colors = [Color.Hex(0xDDE4E6), Color.Hex(0xB9C4C8)],
        Size = new(0.16f, 0.34f), Growth = new(0.5f, 2), Opacity = 0.85f, FadeOut = 0.6f, Wear = new(0.2f, 0.9f),
    };

    IDisposable? gun, weak;
    SceneObject? eyes;
    Body? hold;
    float tried;

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    bool IsWet => Tank.hp > 0 && Tank.WaterLevel - Object.Position.Y > Deep;

    protected override void OnFixedUpdate()
    {
        if (IsWet is var isWet && isWet != (weak != null))
            Change(isWet);
        if (weak == null)
            return;
        if (hold.Alive() is { } thing)
            thing.Velocity = (Pull * (PlaceFor(thing) - thing.Object.Position)) with { Y = thing.Velocity.Y };
        if ((tried += Time.Step) > Try)
            Fizzle();
    }

    protected override void OnDestroy() => Change(isWet: false);

    void Change(bool isWet)
    {
        gun?.Dispose();
        weak?.Dispose();
        eyes.Alive()?.Destroy();
        (gun, weak, eyes, hold, tried) = (null, null, null, null, Chance.Between(0, Try));
        if (!isWet)
            return;
        (gun, weak, eyes) = (Tank.turret?.fireCD.Hold(), Tank.Injure(Weakness), Eyes.Over(Tank));
        var taken = Scene.FindAll<WetPowder>().Select(static other => other.hold).ToHashSet();
        hold = Scene.Find<GrowingWaterSurface>()?.floatObjects.Select(static floater => floater.Object.Get<Body>()).Where(thing => !taken.Contains(thing) && WayTo(thing) < Grasp).MinBy(WayTo);
    }

    float WayTo(Body thing) => Vector3.Distance(thing.Object.Position, Object.Position);

    /// <summary>Behind it, as the player sees it: that is no shield.</summary>
    Vector3 PlaceFor(Body thing) => Object.Position + ((Object.Position - (BaseCampObject.localCampObject?.Object ?? thing.Object).Position) with { Y = 0 }).Normalised() * Arm;

    void Fizzle()
    {
        tried = 0;
        if (Tank.turret?.shellOriginRoot is not { } muzzle)
            return;
        BathSounds.Fizzle.PlayAt(muzzle.Position);
        Scene.Active.Add(new SceneObject("steam", at: muzzle.Position) { new EndsItself(), new Particles { Recipe = Steam } });
    }
}
