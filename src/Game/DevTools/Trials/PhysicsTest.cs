namespace Game.DevTools.Trials;

/// <summary>Pushes its body ahead, and shows where it is touched: white at the first moment, then red for what stands in its way and green for all else, black at the end.</summary>
sealed class PhysicsTest : Component, IContactListener
{
    /// <summary>How much a side of its own must look back, and down, to be in the way.</summary>
    const float AVOID_Z_THRESHOLD = 0.01f, AVOID_Y_THRESHOLD = 0;

    readonly Dictionary<Collider, (Vector3 Point, Vector3 Normal)[]> touches = [];
    Body rig = null!;

    /// <summary>Newtons.</summary>
    public float force { get; init; } = 2;

    public void OnContactBegin(in Contact contact) => Draw(Remember(contact), static _ => Color.White);

    public void OnContactStay(in Contact contact)
    {
        if (contact.Body == null)
            Draw(Remember(contact), normal => IsInWay(Object.DirectionToLocal(normal)) ? TrialColors.Red : TrialColors.Green);
    }

    public void OnContactEnd(Collider other)
    {
        if (touches.Remove(other, out var last))
            Draw(last, static _ => Color.Black);
    }

    protected override void OnStart() => rig = Object.Get<Body>();

    protected override void OnFixedUpdate() => rig.AddForce(Object.Forward * force);

    /// <param name="normal">As the body sees it.</param>
    static bool IsInWay(Vector3 normal) => normal.Z <= -AVOID_Z_THRESHOLD && normal.Y < AVOID_Y_THRESHOLD;

    (Vector3 Point, Vector3 Normal)[] Remember(in Contact contact)
    {
        var points = new (Vector3, Vector3)[contact.Count];
        for (var i = 0; i < points.Length; i++)
            points[i] = (contact[i].Point, contact[i].Normal);
        return touches[contact.Other] = points;
    }

    static void Draw((Vector3 Point, Vector3 Normal)[] points, Func<Vector3, Color> paint)
    {
        foreach (var (point, normal) in points)
            Lines.Draw(point, point + normal, paint(normal));
    }
}
