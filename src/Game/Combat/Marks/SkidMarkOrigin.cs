using Game.Combat.Paints;
using Game.Combat.Surroundings;

namespace Game.Combat.Marks;

/// <summary>Leaves prints on soft ground where it goes, and stirs up dust. It hangs below the track of a tank.</summary>
public sealed class SkidMarkOrigin : VComponent
{
    /// <summary>How far above the ground it may be, in metres.</summary>
    const float Reach = 0.1f;

    readonly Action giveUpMark; // made once: strips change often

    SkidMarkSingle? skidMark;
    HealthColor? healthColor;
    Body? body;

    public SkidMarkOrigin() => giveUpMark = GiveUpMark;

    /// <summary>Of the prints, in metres.</summary>
    public float setTheWidth { get; set; } = 0.35f;

    /// <summary>What it stirs up.</summary>
    public Particles? dust { get; init; }

    /// <summary>The next print begins a new strip. The old one fades by itself.</summary>
    public void GiveUpMark()
    {
        if (skidMark == null)
            return;
        if (!skidMark.IsLaid)
            skidMark.Object.SetActive(false);
        skidMark.onMarkerBackToPool -= giveUpMark;
        skidMark = null;
    }

    protected override void OnStart()
    {
        (healthColor, body) = (Object.FindAbove<HealthColor>(), Object.FindAbove<Body>());
        if (!Config.activateSkidMark)
            Object.Remove(this);
    }

    protected override void OnFixedUpdate()
    {
        if (!Screen.IsWatched)
            return;
        var hasGround = World.Ray(Object.Position, -Object.Up, out var hit, length: Reach, triggers: false, except: body)
            && hit.Object.Name is "Terrain" or "GroudRoot" && healthColor is not { inBushState: true };
        var intensity = hasGround ? TerrainRoughnessSetter.instance?.GetRoughnessByPos(Object.Position) : null;
        dust?.IsEnabled = intensity > 0;
        if (intensity is not { } softness || SkidMarkPool.instance.Alive() is not { } pool || skidMark?.AddSkidMark(hit.Point, hit.Normal, softness) == true)
            return;
        GiveUpMark();
        skidMark = pool.GetAEmptySkidMarkNew(setTheWidth);
        skidMark.onMarkerBackToPool += giveUpMark;
    }

    protected override void OnDisable() => GiveUpMark();
}
