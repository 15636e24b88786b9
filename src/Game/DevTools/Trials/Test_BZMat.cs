namespace Game.DevTools.Trials;

/// <summary>Bends all graphics below it as one sheet, between four corners that one can move.</summary>
sealed class Test_BZMat : UiComponent
{
    readonly List<(UiObject Part, Vector2 Place)> parts = [];
    UiObject[] objs = [];

    /// <summary>Lower left and right, then upper left and right.</summary>
    public required UiObject[] parr { get; init; }

    /// <summary>How far the sheet has slid along, from 0 to 1. What is beyond its end is gone.</summary>
    public float ay { get; set; }

    protected override void OnStart()
    {
        var (min, max) = (parr[0].At, parr[3].At);
        foreach (var graphic in Object.FindAllBelow<Graphic>(inactive: true))
            if (graphic.Object != Object && graphic.Object is UiObject part)
                parts.Add((part, (part.At - min) / (max - min)));
        objs = [.. Enumerable.Range(0, 16).Select(static i => new UiObject($"debug{i}", size: new(9)) { new Box { Color = TrialColors.Red, Radius = 4 } })];
        foreach (var marker in objs)
            Object.Parent!.Add(marker);
    }

    protected override void OnUpdate()
    {
        var patch = new BezierPatch(Corner(0), Corner(1), Corner(2), Corner(3));
        for (var i = 0; i < objs.Length; i++)
            objs[i].At = Flat(patch[i / 4, i % 4]);
        foreach (var (part, place) in parts)
        {
            part.SetActive(place.Y + ay <= 1);
            part.At = Flat(patch.At(place.X, place.Y + ay));
        }
    }

    Vector3 Corner(int i) => new(parr[i].At, 0);

    static Vector2 Flat(Vector3 point) => new(point.X, point.Y);
}
