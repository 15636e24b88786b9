using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Laid into the dance floor for whoever opens the ball: it shines most in its middle. One drives over it.</summary>
sealed class DanceStarModel : Model
{
    /// <summary>From the middle to its tips, to those of its gold, and as far as it shines, in metres.</summary>
    const float Radius = 5.2f, Inside = 4.6f, Bright = 3.4f;

    static readonly Color Shine = Color.Hex(0xFFEE9C);
    static readonly Paint Hem = new(0xFFF6E0, 0, glow: 0.25f), Gold = new(0xFFBE34, 0, glow: 0.25f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.02f, 0), turn: new(0, -90, 0));
        pen.In(Hem).Star(Radius, square: Radius);
        pen.At(0, 0.01f, 0).In(Gold).Shaded(static (place, gold) => Color.Lerp(Shine, gold, Math.Min(1, place.Length() / Bright))).Star(Inside, square: 0.7f);
    }
}
