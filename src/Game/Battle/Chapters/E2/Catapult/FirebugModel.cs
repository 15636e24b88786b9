/*
 * Gives the great Jack his colours and a burning match. DrawOwn starts from the hand set in Wear,
 * so match, flame and the mark for the light move together.
 */
namespace Game.Battle.Chapters.E2;

/// <summary>He has lit a match.</summary>
sealed class FirebugModel : GreatJackModel
{
    /// <summary>The piece that marks the middle of its flame.</summary>
    public const string Flame = "flame";

    /// <summary>Of the flame, in metres.</summary>
    const float High = 2.2f, Breadth = 1.2f;

    const int Steps = 24;

    static readonly Paint Match = new(0xF6DDA8, 0.05f), Fire = new(0xFFFFFF, 0, glow: 1);
    static readonly Color Heart = Color.Hex(0xFFF060), Middle = Color.Hex(0xFFB814), Rim = Color.Hex(0xFF6A14);

    protected override Outfit Wear { get; } = new(Left: new(0x18B8D0, 0.08f), Right: new(0xFFB62E, 0.08f), Box: new(0x7A58D0, 0.25f), Hand: new(-3.2f, 0.75f, 0.9f), Gaze: new(-0.12f, 0.06f));

    protected override void DrawOwn(Pen jack)
    {
        var match = jack.At(Wear.Hand, turn: new(0, 0, 14));
        match.In(Match).Rod(new(0, -0.9f, 0.1f), new(0, 1.4f, 0.1f), 0.13f, segments: 10);
        var flame = match.At(0, 1.95f, 0.1f);
        // The radius is 0 at both ends, which closes the flame, and widest, about 0.5, a third of
        // the way up. It reaches from 0.5 below the mark to 1.7 above.
        flame.In(Fire).Shaded(Burn).Lathe(40, static (_, _) => 1, [.. from i in Enumerable.Range(0, Steps + 1) let share = (float)i / Steps
            select (Breadth * MathF.Sqrt(share) * MathF.Pow(1 - share, 0.8f), High * share - 0.5f)]);
        flame.Mark(Flame);
    }

    /// <summary>Brightest where one sees into its heart.</summary>
    static Color Burn(Vector3 place, Color paint)
    {
        // Heights above the middle count half, so the colours stretch upwards: the rim's begins
        // 0.6 to the side but 1.2 up. Depth is left out.
        var far = new Vector2(place.X, place.Y < 0 ? place.Y : 0.5f * place.Y).Length() / 0.6f;
        // At the tip far is 0.85 / 0.6 = 1.4, hence the clamp.
        return far < 0.5f ? Color.Lerp(Heart, Middle, Ease.Smooth(2 * far)) : Color.Lerp(Middle, Rim, Ease.Smooth(Math.Clamp(2 * far - 1, 0, 1)));
    }
}
