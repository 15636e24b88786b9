/*
 * Renders a red plate with a green TankUIShadow, turned by 45, and reads pixels to check that the
 * face hides the shadow behind it and that the shadow shows past it on one side.
 */
using Tests.Drawing;

namespace Tests.Framework;

public class DepthPictureTests
{
    const float Thickness = 40;

    [GameTest]
    public void A_flat_thing_stands_before_its_shadow_which_has_a_colour_of_its_own()
    {
        using var room = new Darkroom();
        Scene.Active.Add(new SceneObject("camera", at: new(0, 0, -4)) { new Camera { FieldOfView = 60, Backdrop = Color.Black }.As(out var camera) });
        Scene.Active.Add(new UiObject("canvas", out var canvas, scale: 0.02f)
        {
            new Canvas { IsInScene = true },
            new("plate", size: new(60, 60)) { new Box(Looks.Plain) { Color = Color.Hex(0xFF0000) }, new TankUIShadow { effectColor = Color.Hex(0x00FF00), offset = Thickness } },
        });
        canvas.LocalRotation = Space.Turn(0, 45);
        room.Shoot(2);
        // The face is looked for at z -40, in front of the shadow by the offset; the sides at z 0,
        // with 27 still inside the plate's half width of 30.
        var (face, nearSide, farSide) = (Look(0, -Thickness), Look(-27, 0), Look(27, 0));

        Assert.That(face.R, Is.GreaterThan(0.9f), "the face hides what is behind it");
        Assert.That(face.G, Is.LessThan(0.1f));
        Assert.That(new[] { nearSide, farSide }.Count(color => color is { G: > 0.9f, R: < 0.1f }), Is.EqualTo(1), "one sees past it on one side");

        Color Look(float x, float z) => room.At(camera, canvas.PointToWorld(new(x, 0, z)));
    }
}
