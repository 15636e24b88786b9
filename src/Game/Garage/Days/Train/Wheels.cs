namespace Game.Garage.Days.Train;

/// <summary>The wheels of the toy train: wooden discs with a brass nail in the middle.</summary>
static class Wheels
{
    /// <param name="axles">Where they are along the wagon, in metres from its middle.</param>
    public static void Draw(Pen pen, Paint paint, params float[] axles)
    {
        foreach (var z in axles)
            foreach (var side in new[] { -1, 1 })
            {
                pen.In(paint).Disc(new(side * 0.17f, 0.12f, z), new(side, 0, 0), 0.12f, 0.06f, segments: 22);
                pen.In(0xF0B04A, 0.55f).Disc(new(side * 0.23f, 0.12f, z), new(side, 0, 0), 0.035f, 0.015f);
            }
    }
}
