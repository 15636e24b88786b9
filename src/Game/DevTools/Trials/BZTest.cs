namespace Game.DevTools.Trials;

/// <summary>A sheet that is drawn into a point, as if something swallowed it: what <see cref="Test_BZMat"/> does to an interface, as lines.</summary>
sealed class BZTest : Component
{
    /// <summary>Seconds of a round, and the share of it in which the far edge is drawn together.</summary>
    const float DURA = 0.8f, N = 0.3f;

    const int Steps = 50;

    Vector3 p2s, p3s;
    float t, addY;

    public required SceneObject[] parr { get; init; }
    public required SceneObject center { get; init; }

    protected override void OnStart() => (p2s, p3s) = (parr[2].Position, parr[3].Position);

    protected override void OnUpdate()
    {
        t += Time.Delta;
        if (t > DURA)
        {
            t -= DURA;
            addY = 0;
            (parr[2].Position, parr[3].Position) = (p2s, p3s);
        }
        if (t < DURA * N)
            (parr[2].Position, parr[3].Position) = (Vector3.Lerp(p2s, center.Position, t / (DURA * N)), Vector3.Lerp(p3s, center.Position, t / (DURA * N)));
        else
            addY = (t - DURA * N) / (DURA * (1 - N));
        var patch = new BezierPatch(parr[0].Position, parr[1].Position, parr[2].Position, parr[3].Position);
        for (var i = 0; i <= Steps; i++)
            for (var j = 0; j <= Steps; j++)
                if ((float)j / Steps + addY is <= 1 and var y && patch.At((float)i / Steps, y) is var point)
                    Lines.Draw(point, point + new Vector3(0, 0.2f, 0), TrialColors.Red);
    }
}
