namespace Game.Combat.Driving;

/// <summary>A mark on the ground that only the driver of a tank sees: there his missiles come down, or his bombs. Whoever puts it there sees to that.</summary>
public sealed class MarkController : Component
{
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Rate = 1.6f, Life = 1.1f, IsAttached = true, Colors = [Color.White], Size = 1.7f, Growth = new(0.35f, 1), FadeIn = 0.2f,
        FadeOut = 0.5f, Wear = new(0.7f, 0.88f), Shine = 0.7f,
    };

    public required SceneObject render { get; init; }

    /// <summary>A cross in a circle, ready to be added to a tank.</summary>
    public static SceneObject Make()
    {
        var pen = new Pen(detail: 1).In(new Paint(0xFFFFFF, 0.2f, glow: 1));
        pen.Hoop(new(0, 0.07f, 0), Vector3.UnitY, 0.75f, 0.055f, 28);
        for (var i = 0; i < 4; i++)
            pen.At(default, turn: new(0, 90 * i + 45, 0)).Box(0, 0.07f, 0.72f, 0.11f, 0.06f, 0.5f, 0.01f);
        var look = new SceneObject("look", active: false) { new ModelView { Shape = pen.ToMesh(), CastsShadow = false }, new Particles { Recipe = Rings } };
        return new("mark") { look, new MarkController { render = look } };
    }

    public void PutMarkTo(Vector3 pos)
    {
        if (Object.FindAbove<BaseTankBody>() is { } tank)
            tank.TakeOff(Object);
        (Object.Position, Object.Rotation) = (pos, Quaternion.Identity);
        render.SetActive(true);
    }

    public void GetBackMark() => render.SetActive(false);
}
