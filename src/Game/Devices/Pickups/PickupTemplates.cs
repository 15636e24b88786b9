/*
 * Maps the name of each pickup to a Kind, and builds the scene object from it. A Kind holds
 * functions and not objects, so every build gets its own look and its own detector. Build makes
 * the look first, then the burst, and hands both to Make, whose detector decides what the pickup
 * does to a tank.
 */
using Game.Devices.Detectors;
using Game.Presentation.Audio;

namespace Game.Devices.Pickups;

/// <summary>What lies about in arenas for whoever comes first.</summary>
[Resource("Pickups")]
sealed class PickupTemplates : TemplateTable<PickupTemplates.Kind>
{
    /// <param name="Look">What is seen of it; it hangs in the air.</param>
    /// <param name="Make">Makes what it does from what it looks like, and what bursts when it is taken.</param>
    public sealed record Kind(Func<SceneObject> Look, Func<SceneObject, Particles, NetTankEnterDetector> Make, params uint[] Colors);

    /// <summary>Seconds until it is there again.</summary>
    const float PlasterTime = 20, CapsuleTime = 20;

    /// <summary>
    /// Metres, about a centre 0.8 up: the sphere spans heights from -0.4 to 2, and is about 0.9 in
    /// radius at the ground.
    /// </summary>
    const float Reach = 1.2f;

    /// <summary>
    /// Makes a new dictionary at each read. The refresh interval of RandomCube is read inside Make,
    /// thus when a pickup is built and not when the rows are.
    /// </summary>
    protected override IReadOnlyDictionary<string, Kind> Rows => new Dictionary<string, Kind>
    {
        ["Plaster"] = new(Hanging<PlasterModel>, static (look, burst) => Plaster(look, burst, isOfTeam: true), 0xFFFFFF, 0xFF8A80),
        ["PlasterForAll"] = new(Hanging<PlasterForAllModel>, static (look, burst) => Plaster(look, burst, isOfTeam: false), 0xFFFFFF, 0xFF8A80),
        ["SpeedCapsule"] = new(Hanging<SpeedCapsuleModel>, static (look, burst) => new NetPositiveRandomCube
        {
            render = look, enterEffect = burst, enterSound = BattlefieldSounds.Pickup, timeDuration = CapsuleTime, enableSpeedUp = true, speedUp_Duration = 10,
        }, 0xFFD23E, 0xF2882E),
        ["ProtectionCapsule"] = new(Hanging<ProtectionCapsuleModel>, static (look, burst) => new NetPositiveRandomCube
        {
            render = look, enterEffect = burst, enterSound = BattlefieldSounds.Pickup, timeDuration = CapsuleTime, enableInvincible = true, invincibleDuration = 5,
        }, 0x54D3F0, 0xFFFFFF),
        ["SkillCapsule"] = new(Hanging<StopwatchCapsuleModel>, static (look, burst) => new NetTankSkillControlCube
        {
            render = look, enterEffect = burst, enterSound = BattlefieldSounds.Pickup, timeDuration = CapsuleTime, type = SkillType.Skill1, finishCD = true,
        }, 0x37A66B, 0xFFFFFF),
        ["RandomCube"] = new(Gift, static (look, burst) => new NetRandomCube
        {
            render = look, enterEffect = burst, enterSound = BattlefieldSounds.Pickup,
            timeDuration = TableReader.DefaultGameConfig.net_random_cube_refresh_interval,
        }, 0xFFC93A, 0x8B4FD1, 0x54D3F0, 0xFF6F61),
    };

    /// <summary>
    /// The order of the children matters: the initializer runs from top to bottom, and the burst
    /// has to be assigned before Make receives it. The look is both a child and the detector's
    /// render, so it must be the same instance. SideColor is there for NetBloodBag, which searches
    /// for it to show its team.
    /// </summary>
    protected override SceneObject Build(string name, Kind kind)
    {
        var look = kind.Look();
        return new(name, layer: Layer.IgnoreRays)
        {
            new NetObject(),
            new SphereCollider { Center = new(0, 0.8f, 0), Radius = Reach, IsTrigger = true },
            look,
            new("burst", at: new(0, 0.9f, 0)) { new Particles { Recipe = Burst(kind.Colors), PlaysAtOnce = false }.As(out var burst) },
            new SideColor(),
            kind.Make(look, burst),
        };
    }

    /// <summary>
    /// With isOfTeam false, Meet leaves teamID alone, and at 0 the plaster mends any tank.
    /// </summary>
    static NetBloodBag Plaster(SceneObject look, Particles burst, bool isOfTeam) => new()
    {
        render = look, enterEffect = burst, enterSound = BattlefieldSounds.Pickup, timeDuration = PlasterTime, IsOfTeam = isOfTeam,
    };

    /// <summary>
    /// Hovering takes 1.1 as its middle height, so with its default of 0.18 the model moves between
    /// 0.92 and 1.28.
    /// </summary>
    static SceneObject Hanging<T>() where T : Model, new() => new("look", at: new(0, 1.1f, 0)) { new Hovering(), Model.Of<T>().Stand() };

    /// <summary>
    /// Restless overwrites the local transform of the object that it sits on, so it gets an inner
    /// one and leaves the look's own transform free. The model has to stand first, because the lid
    /// is taken from it.
    /// </summary>
    static SceneObject Gift()
    {
        var parcel = Model.Of<GiftModel>().Stand();
        return new("look") { new SceneObject("parcel") { new Restless { Lid = parcel.Part("lid") }, parcel } };
    }

    static ParticleRecipe Burst(uint[] colors) => new()
    {
        Look = ParticleLook.Glow, Burst = 34, Life = new(0.35f, 0.8f), Room = new(0.4f), Spread = new(0, 180), Speed = new(3, 8), Drag = 3, Fall = 5,
        Colors = [.. colors.Select(static color => Color.Hex(color))], Size = new(0.12f, 0.3f), Growth = new(1, 0.2f), Shine = 0.8f,
    };
}
