/*
 * Assembles the strip: the charge bar is made first, so that the factory given to StripRecipe can
 * hand its root and image to the HealthStrip_T1501 that drives them.
 */
using Game.Combat.Strips;
using Game.Presentation.Cameras;

namespace Game.Tanks.T1501;

[Resource("HealthStrips/HealthStrip3D_T1501")]
public sealed class HealthStripTemplate_T1501 : Template
{
    static readonly BoxLook Ground = new() { Top = Color.Hex(0x0A0E22, 0.85f), Shadow = 3, ShadowDrop = 1 };

    protected override SceneObject Build(string name)
    {
        // Starts inactive; HealthStrip_T1501 switches it on while the neck is stretched.
        UiObject bar = new("charge", out var root, size: new(74, 18), active: false)
        {
            new Box(Ground, 6),
            new("part", Anchor.Fill, size: new(-5, -5)) { new Box(Looks.Plain, 4).As(out var image) },
        };
        return StripRecipe.Build(name, parts => new HealthStrip_T1501 { Parts = parts, chargeBarRoot = root, chargeBarImage = image, scaleDis = CameraZoom.Usual }, bar);
    }
}
