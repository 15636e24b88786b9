namespace Game.Garage.Store.Goods;

/// <summary>A wooden foot with a hole for each shell.</summary>
sealed class ShellRackModel(int shells) : Model
{
    /// <summary>Metres.</summary>
    public const float ShellHeight = 0.72f;

    const float Step = 0.36f, Height = 0.14f;

    static readonly Paint Wood = new(0xB9804F, 0.06f), Brass = new(0xE8B45A, 0.5f);

    /// <summary>The middle of a shell in it.</summary>
    public static Vector3 PlaceOf(int shell, int count) => new((shell - (count - 1) / 2f) * Step, Height - 0.04f + ShellHeight / 2, 0);

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Box(0, Height / 2, 0, shells * Step + 0.08f, Height, 0.4f, 0.03f);
        for (var i = 0; i < shells; i++)
            pen.In(Brass).Hoop(PlaceOf(i, shells) with { Y = Height }, Vector3.UnitY, 0.14f, 0.02f);
    }
}
