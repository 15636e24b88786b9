namespace Game.Battle.Arenas.GoodsYard;

/// <summary>Wool on the floor, from the paw of a cat to the mouse that she has wound up. On its way it lies around the place where one begins.</summary>
sealed class ThreadModel : Model
{
    const float Radius = 0.13f;

    /// <summary>Where one begins, in metres from the middle of the map, and how far from there it lies.</summary>
    static readonly Vector3 Start = new(-16.5f, 0, -7.7f);
    const float Loop = 2.9f;

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        const float First = 0.7f, Last = MathF.Tau;
        pen.In(WoundMouseModel.Wool).Tube(Radius, [
            .. Bend(new(-20.7f, 2.3f, -13.7f), new(-20, Radius, -16.4f), new(-18.6f, Radius, -12.1f), LoopAt(First)),
            .. from step in Enumerable.Range(0, 32) select LoopAt(float.Lerp(First, Last, step / 32f)),
            .. Bend(LoopAt(Last), new(-13.6f, Radius, -10.6f), new(-13, Radius, -12.2f), new(-10.6f, 0.8f, -11.4f)),
        ]);
    }

    /// <summary>From one place to another, by way of two that it only comes near.</summary>
    static IEnumerable<Vector3> Bend(Vector3 start, Vector3 first, Vector3 second, Vector3 end) =>
        from step in Enumerable.Range(0, 14)
        let done = step / 14f
        let left = 1 - done
        select left * left * left * start + 3 * left * left * done * first + 3 * left * done * done * second + done * done * done * end;

    /// <summary>It goes a little to the right while it goes round.</summary>
    static Vector3 LoopAt(float angle) => Start + new Vector3(0.35f * (angle - MathF.PI) + Loop * MathF.Sin(angle), Radius, -Loop * MathF.Cos(angle));
}
