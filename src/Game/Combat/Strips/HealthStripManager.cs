using Game.Combat.Driving;
using Game.Data.Scenes;

namespace Game.Combat.Strips;

/// <summary>Hangs a strip above each life object that comes into the scene. It lies on the canvas of the strips; see <see cref="HealthStripCanvas"/>.</summary>
public sealed class HealthStripManager : VComponent
{
    const string Folder = "HealthStrips/", Usual = "HealthStrip3D";

    readonly List<HealthStrip> strips = [];

    /// <summary>That of the scene.</summary>
    [field: ThreadStatic] public static HealthStripManager? instance { get => field.Alive(); private set; }

    /// <summary>Plays the red flash over the whole screen.</summary>
    public required VController redFlicker { get; init; }

    /// <summary>What the strips lie on: those of the screen, and those that live in the scene.</summary>
    public required SceneObject OnScreen { get; init; }

    /// <inheritdoc cref="OnScreen"/>
    public required SceneObject InScene { get; init; }

    /// <summary>The player's tank has been hit. Whoever wants to, sees red.</summary>
    public static void RedFlicker()
    {
        if (TankSettingController.BeHitFXProperty.V)
            instance?.Flick();
    }

    /// <summary>Where the player points on the screen, in pixels.</summary>
    internal Vector2 Aim { get; private set; }

    public void Flick() => redFlicker.Play(true);

    protected override void OnCreate()
    {
        instance = this;
        if (Config.activateFX && !SceneFacts.Here.IsShow)
            BaseLifeObject.onAddToLifeObjectPool += OnAddToLifeObjectPool;
    }

    protected override void OnLateUpdate()
    {
        Aim = (BaseCampObject.localCampObject as BaseTankBody)?.turret?.Object.Find<TapTurretController>()?.Aim.Place ?? InputDevices.Pointer;
        strips.RemoveAll(static strip => strip.IsDestroyed);
        StripSpacing.Arrange(strips);
    }

    protected override void OnDestroy() => BaseLifeObject.onAddToLifeObjectPool -= OnAddToLifeObjectPool;

    void OnAddToLifeObjectPool(BaseLifeObject lifeObject)
    {
        if (lifeObject.HasSpecialHPUI == "")
            return;
        var path = Folder + lifeObject.HasSpecialHPUI;
        var tree = Template.Draft(Template.Has(path) ? path : Folder + Usual);
        var strip = tree.Get<HealthStrip>();
        (strip.is3DUI ? InScene : OnScreen).Add(tree);
        strips.Add(strip);
        strip.Init(lifeObject);
        strip.UpdatePos();
    }
}
