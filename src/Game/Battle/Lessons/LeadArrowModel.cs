namespace Game.Battle.Lessons;

/// <summary>A brass arrow that lies over the ground and points ahead.</summary>
public sealed class LeadArrowModel : Model
{
    static readonly Paint Brass = new(0xFFC02E, gloss: 0.35f, glow: 0.55f), Rim = new(0x6B3208, gloss: 0.2f, glow: 0.1f);

    static readonly Color Hidden = Color.Hex(0xFFD24A);

    protected override Baking Baking => Baking.Flying;

    /// <summary>The arrow itself, also in a thicket or behind a wall: there one sees its hatching.</summary>
    public static SceneObject Lay()
    {
        var arrow = Of<LeadArrowModel>().Stand();
        foreach (var part in arrow.FindAllBelow<ModelView>())
            part.HiddenColor = Hidden;
        return arrow;
    }

    protected override void Draw(Pen pen)
    {
        var arrow = pen.Piece("arrow");
        foreach (var (paint, grow, height) in new[] { (Rim, 0.08f, 0f), (Brass, 0f, 0.05f) })
        {
            arrow.In(paint).Plate([new(0, 0.5f + grow * 1.6f), new(-0.36f - grow * 1.4f, 0.06f - grow), new(0.36f + grow * 1.4f, 0.06f - grow)], height,
                height + 0.07f, 0.02f);
            arrow.In(paint).Plate([new(-0.13f - grow, 0.1f), new(-0.13f - grow, -0.4f - grow), new(0.13f + grow, -0.4f - grow), new(0.13f + grow, 0.1f)],
                height, height + 0.07f, 0.02f);
        }
    }
}
