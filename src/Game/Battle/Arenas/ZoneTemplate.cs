using Game.Battle.Modes;

namespace Game.Battle.Arenas;

/// <summary>A play mat that two teams fight for.</summary>
[Resource("Arenas/Zone")]
sealed class ZoneTemplate : Template
{
    /// <summary>How high above the mat a tank still counts, in metres.</summary>
    const float Height = 3;

    protected override SceneObject Build(string name) => new(name, layer: Layer.IgnoreRays) // or who points at somebody on it would aim at the air above him
    {
        new NetObject(),
        new BoxCollider { Size = new(ZoneMat.Size, Height, ZoneMat.Size), Center = new(0, Height / 2, 0), IsTrigger = true },
        new OccupiedPlace().As(out var zone),
        new("mat") { new ModelView { Shape = ZoneMat.Draw(), CastsShadow = false }.As(out var view), new ZoneMat { View = view, Holder = () => zone.Holder } },
    };
}
