namespace Game.Battle.Chapters.E6;

/// <summary>Seven metres long, as somebody has put it down beside a hairdryer. It is so flat that one drives over it.</summary>
sealed class CombModel : Model
{
    static readonly Paint Horn = new(0xF29A3C, 0.35f), Light = new(0xFFD9A0, 0.3f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        const int Teeth = 19;
        const float Length = 7, High = 0.24f;
        pen.In(Horn).Box(0, High / 2, 0.95f, Length, High, 0.9f, 0.1f);
        pen.In(Light).Box(0, High, 1.05f, Length - 0.9f, 0.03f, 0.16f, 0);
        foreach (var side in new[] { -1, 1 })
            pen.In(Horn).Box(side * (Length / 2 - 0.22f), High / 2, -0.35f, 0.44f, High, 1.9f, 0.08f);
        for (var tooth = 0; tooth < Teeth; tooth++)
            pen.In(Horn).Box((tooth - (Teeth - 1) / 2f) * 0.315f, High * 0.4f, -0.3f, 0.17f, High * 0.8f, 1.8f, 0);
    }
}
