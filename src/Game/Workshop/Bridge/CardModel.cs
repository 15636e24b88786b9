using Game.Battlefield.Scenery;

namespace Game.Workshop.Bridge;

/// <summary>A large card on an easel. <see cref="DrawFields"/> gives it a field for each map of a run.</summary>
sealed class CardModel : Model
{
    /// <summary>Metres: a field, and how large the card is around it.</summary>
    public const float Field = 2.1f, Height = 2.7f;

    /// <summary>How many there is room for.</summary>
    public const int Fields = 3;

    public const float Width = Fields * Field + 0.5f;

    /// <summary>How far it leans back, in degrees: as the camera of a battle looks down.</summary>
    public const float Lean = 48;

    /// <summary>Where its foot is: on a drum, or below the rim of one.</summary>
    public static readonly Vector3 Standing = new(0, 0.1f, 3), Hanging = new(0, -1.9f, -8.4f);

    static readonly Paint Paper = new(0xFBF3DF, 0), Line = new(0xB9A27C, 0), Wood = new(0xA9733F, 0.1f);

    protected override Baking Baking => Baking.None;

    /// <summary>The middle of one of so many fields on the paper.</summary>
    public static Vector3 PlaceOf(int field, int count) => new((field - (count - 1) / 2f) * Field, Height / 2, -0.08f);

    /// <summary>A single one needs no number.</summary>
    public static Mesh DrawFields(int count)
    {
        var pen = new Pen(detail: 0);
        for (var i = 0; i < count; i++)
        {
            var field = pen.In(Line).At(PlaceOf(i, count) + new Vector3(0, 0, 0.02f));
            for (var dash = 0; dash < 20; dash++)
                field.At(default, turn: new(0, 0, dash * 18)).Box(0.88f, 0, 0, 0.04f, 0.16f, 0.01f, 0);
            if (count > 1)
                field.At(-0.86f, 1, -0.005f).Write($"{i + 1}", height: 0.36f, stroke: 0.07f);
        }
        return pen.ToMesh();
    }

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, Height / 2, 0.06f, Width, Height + 0.3f, 0.1f, 0.04f);
        pen.In(Paper).Box(0, Height / 2, -0.02f, Fields * Field + 0.2f, Height, 0.06f, 0.02f);
        foreach (var side in new[] { -1, 1 })
            pen.In(Wood).Rod(new(side * 2.4f, 0.2f, 0.1f), new(side * 2.6f, -0.2f, 1.9f), 0.09f);
    }
}
