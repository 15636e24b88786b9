using Game.Presentation.Cameras;

namespace Game.Combat.Strips;

/// <summary>The strip of all tanks without one of their own. See <see cref="StripRecipe"/>.</summary>
[Resource("HealthStrips/HealthStrip3D")]
public sealed class HealthStripTemplate : Template
{
    protected override SceneObject Build(string name) => StripRecipe.Build(name, static parts => new HealthStrip { Parts = parts, scaleDis = CameraZoom.Usual });
}
