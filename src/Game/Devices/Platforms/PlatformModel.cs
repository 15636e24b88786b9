namespace Game.Devices.Platforms;

/// <summary>A raft of ice-lolly sticks that four wind-up propellers hold in the air. Over one of them hangs its "bell".</summary>
sealed class PlatformModel : Model
{
    /// <summary>Metres.</summary>
    public const float Size = 3, Thickness = 0.3f;

    /// <summary>Of a propeller, and how far it is from the middle on both axes, in metres.</summary>
    const float Radius = 0.42f, Corner = 1.32f;

    const int Sticks = 8;

    /// <summary>The parts that turn.</summary>
    public static readonly string[] Propellers = ["north-east", "north-west", "south-east", "south-west"];

    static readonly Paint Wood = new(0xE3B878, 0.12f), DarkWood = new(0xD0A061, 0.12f), Beam = new(0xC8413A, 0.3f), Ring = new(0xF4C542, 0.4f), Blade = new(0xFFFFFF, 0.35f),
        Brass = new(0xD8A64A, 0.6f), Dark = new(0x24262C, 0.1f);

    protected override void Draw(Pen pen)
    {
        const float Pitch = Size / Sticks, Deck = 0.1f;
        const float Gap = 0.055f; // more than a pixel from as far as one plays, or it would be a row of dots
        for (var i = 0; i < Sticks; i++)
            pen.In(i % 2 == 0 ? Wood : DarkWood).Box((i + 0.5f) * Pitch - Size / 2, Thickness - Deck / 2, 0, Pitch - Gap, Deck, Size - (i is 0 or Sticks - 1 ? 0.8f : 0), 0.03f);
        foreach (var z in new[] { -0.85f, 0.85f })
            pen.In(Beam).Box(0, (Thickness - Deck) / 2, z, Size - 0.1f, Thickness - Deck, 0.2f, 0.03f);
        DrawBell(pen);
        for (var i = 0; i < Propellers.Length; i++)
        {
            var place = new Vector3(i % 2 == 0 ? Corner : -Corner, Thickness, i < 2 ? Corner : -Corner);
            pen.In(Dark).Rod(place with { Y = 0 }, place, 0.07f);
            pen.In(Ring).Hoop(place, Vector3.UnitY, Radius, 0.05f, segments: 24);
            var propeller = pen.Piece(Propellers[i], at: place, baking: Baking.None);
            propeller.In(Brass).Ball(default, 0.08f);
            for (var blade = 0; blade < 3; blade++)
                propeller.At(default, turn: new(0, blade * 120, 0)).At(new(0.2f, 0, 0), turn: new(18, 0, 0)).In(Blade).Box(0, 0, 0, 0.32f, 0.025f, 0.13f, 0.01f);
        }
    }

    /// <summary>It hangs from a bent wire.</summary>
    static void DrawBell(Pen pen)
    {
        const float Height = 1.5f, Out = 0.34f;
        var foot = new Vector3(-Corner, Thickness, Corner);
        pen.In(Beam).Tube(0.05f, foot, foot + new Vector3(0, Height, 0), foot + new Vector3(Out / 2, Height + 0.12f, 0), foot + new Vector3(Out, Height, 0));
        var bell = pen.Piece("bell", at: foot + new Vector3(Out, Height, 0), baking: Baking.None);
        bell.In(Brass).Lathe(18, (0.28f, -0.46f), (0.25f, -0.4f), (0.17f, -0.3f), (0.15f, -0.14f), (0.07f, -0.04f), (0, -0.03f));
        bell.In(Dark).Ball(new(0, -0.48f, 0), 0.07f);
    }
}
