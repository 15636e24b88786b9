namespace Game.Garage.Wardrobe;

/// <summary>An open tin, full of paint in the team's colour, and large enough for a tank.</summary>
sealed class PaintTinModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 1.6f, Height = 1.35f, Full = 1.2f;

    static readonly Paint Tin = new(0xC9D2DC, 0.6f), Wet = new(0xFFFFFF, 0.7f, team: 1), Paper = new(0xFFF6E4, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Tin).Lathe(48, (Radius, 0), (Radius, Height), (Radius + 0.04f, Height + 0.03f), (Radius - 0.02f, Height + 0.05f), (Radius - 0.06f, Full));
        pen.In(Wet).Lathe(48, (Radius - 0.05f, Full), (0, Full));
        pen.In(Paper).Lathe(48, (Radius + 0.01f, 0.28f), (Radius + 0.012f, 0.3f), (Radius + 0.012f, 1.02f), (Radius + 0.01f, 1.04f));
        pen.In(Wet).Lathe(48, (Radius + 0.014f, 0.44f), (Radius + 0.02f, 0.46f), (Radius + 0.02f, 0.86f), (Radius + 0.014f, 0.88f));
        for (var i = 0; i < 5; i++) // it has run over
            pen.In(Wet).At(default, new(0, i * 67 + 20, 0)).Blob(new(0, Height - 0.1f - i % 3 * 0.08f, Radius + 0.01f), new(0.09f, 0.2f + i % 3 * 0.08f, 0.03f));
    }
}
