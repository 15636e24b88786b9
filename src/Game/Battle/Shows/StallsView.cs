using Game.Combat;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Presentation.Cameras;

namespace Game.Battle.Shows;

/// <summary>
/// Looks at a show as one does from the stalls: flatter than in a battle, and at its hero, all who play with him, and what he has sent out, as near as they fit in.
/// </summary>
sealed class StallsView : Component
{
    /// <summary>Degrees down.</summary>
    const float Pitch = 54;

    /// <summary>Metres from the camera to the middle of all, and more for each metre between them.</summary>
    const float Near = 5.5f, PerMetre = 0.62f;

    /// <summary>How eagerly it draws nearer, for each second.</summary>
    const float Speed = 2.5f;

    SceneObject[] partners = [];
    Vector3[] places = [];
    CameraZoom? zoom;

    /// <summary>Below it stand all who are not the hero.</summary>
    public required SceneObject Partners { get; init; }

    protected override void OnStart()
    {
        partners = [.. Partners.Children];
        places = [.. partners.Select(static partner => partner.Position)];
    }

    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is not { } hero || Camera.Main?.Object.FindAbove<SmoothFollow>() is not { } rig)
            return;
        var (least, most) = (hero.Object.Position, hero.Object.Position);
        for (var i = 0; i < partners.Length; i++)
        {
            places[i] = partners[i].Alive()?.Position ?? places[i]; // one looks on to where he was
            Take(places[i]);
        }
        foreach (var part in (hero as BaseTankBody)?.PartsAway ?? [])
            Take(part.Position);
        foreach (var shell in FlyerExplosionObject.IShellPool)
            if (shell is BaseMissile { Exploded: false } missile && missile.damageSource == hero.Object)
            {
                Take(missile.Target);
                Take(missile.Object.Position with { Y = missile.Target.Y }); // however high it flies
            }
        Object.Position = (least + most) / 2;
        rig.Target = Object;
        var distance = Near + PerMetre * Vector3.Distance(least, most);
        if (zoom == null)
        {
            zoom = rig.Object.FindBelow<CameraZoom>()!;
            zoom.Distance = distance;
            var lean = rig.Object.FindBelow<CameraLean>()!;
            (lean.Map, lean.Object.LocalRotation) = (null, Space.Turn(Pitch, 0));
        }
        zoom.Distance += (distance - zoom.Distance) * Math.Min(1, Speed * Time.Delta);

        void Take(Vector3 place) => (least, most) = (Vector3.Min(least, place), Vector3.Max(most, place));
    }
}
