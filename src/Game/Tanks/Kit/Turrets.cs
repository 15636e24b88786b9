using Game.Presentation;

namespace Game.Tanks.Kit;

/// <summary>Turret bodies, drawn around the origin of a piece that turns.</summary>
public static class Turrets
{
    /// <summary>A flattened dome.</summary>
    public static void Cast(this Pen pen, float radius, float height) => pen.At(0, 0.02f, 0).Lathe(20, (radius * 0.94f, 0), (radius, height * 0.18f),
        (radius * 0.97f, height * 0.42f), (radius * 0.84f, height * 0.72f), (radius * 0.6f, height * 0.92f), (radius * 0.3f, height), (0, height));

    /// <summary>Flat plates.</summary>
    /// <param name="front">The width of the front, as a share of the whole.</param>
    /// <param name="rear">The width of the rear, as a share of the whole.</param>
    /// <param name="roof">The size of the roof, as a share of the foot.</param>
    public static void Welded(this Pen pen, float length, float width, float height, float front = 0.6f, float rear = 0.75f, float roof = 0.8f, float z = 0)
    {
        var (l, w) = (length / 2, width / 2);
        pen.Slab(0.04f, (w * front, 0.02f, z + l), (w, 0.02f, z + l * 0.3f), (w, 0.02f, z - l * 0.5f), (w * rear, 0.02f, z - l),
            (w * front * roof, height, z + l * roof * 0.92f), (w * roof, height, z + l * 0.25f), (w * roof, height, z - l * 0.5f),
            (w * rear * roof, height, z - l * 0.92f));
    }

    /// <summary>Four walls and a floor, open to the sky.</summary>
    public static void OpenTop(this Pen pen, float length, float width, float height)
    {
        const float Flare = 0.06f, Wall = 0.06f;
        var (l, w) = (length / 2, width / 2);
        pen.In(Paints.Dark).Box(0, 0.05f, 0, width - 0.05f, 0.06f, length - 0.05f, 0.01f);
        pen.OnBothSides(side => side.Convex(0.018f, new(w, 0.02f, l), new(w, 0.02f, -l), new(w - Wall, 0.02f, l), new(w - Wall, 0.02f, -l),
            new(w + Flare, height, l * 0.7f), new(w + Flare, height, -l), new(w + Flare - Wall, height, l * 0.7f), new(w + Flare - Wall, height, -l)));
        pen.Slab(0.018f, (w, 0.02f, l), (w, 0.02f, l - Wall), (w + Flare, height, l * 0.7f), (w + Flare, height, l * 0.7f - Wall));
        pen.Slab(0.018f, (w, 0.02f, -l), (w, 0.02f, -l + Wall), (w + Flare, height * 0.7f, -l - Flare), (w + Flare, height * 0.7f, -l - Flare + Wall));
    }
}
