namespace Game.Tanks.T1501;

/// <summary>Pecks that others have heard of and not seen yet, in the order of their frames.</summary>
public sealed class SnapBuffer
{
    readonly List<(int Frame, Vector3 Place)> snaps = [];

    public int Count => snaps.Count;

    /// <summary>Where the head will hang after all of them; null if there are none.</summary>
    public Vector3? Last => snaps.Count > 0 ? snaps[^1].Place : null;

    /// <summary>Of two in the same frame, the later counts.</summary>
    public void Add(int frame, Vector3 place)
    {
        var i = snaps.Count;
        while (i > 0 && snaps[i - 1].Frame > frame)
            i--;
        if (i > 0 && snaps[i - 1].Frame == frame)
            snaps[i - 1] = (frame, place);
        else
            snaps.Insert(i, (frame, place));
    }

    /// <summary>Takes the first out, if its frame has come.</summary>
    public bool TryTake(int frame, out Vector3 place)
    {
        (var isDue, place) = snaps is [var first, ..] && first.Frame <= frame ? (true, first.Place) : (false, default);
        if (isDue)
            snaps.RemoveAt(0);
        return isDue;
    }

    public void Clear() => snaps.Clear();
}
