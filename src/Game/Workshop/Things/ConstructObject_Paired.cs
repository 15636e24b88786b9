using System.Globalization;

namespace Game.Workshop.Things;

/// <summary>Does something only together with another one of its kind.</summary>
/// <typeparam name="T">Its own class.</typeparam>
public abstract class ConstructObject_Paired<T> : ConstructObject where T : ConstructObject_Paired<T>
{
    /// <summary>Where the other one should stand: <see cref="ConstructObject.IntPos"/>.</summary>
    int? wanted;

    /// <summary>Null if it stands alone.</summary>
    public T? another { get => field.Alive(); private set; }

    /// <summary>Whether it is the first of the two.</summary>
    public bool isStartPos { get; protected set; }

    public override bool NeedSaveData => true;
    public override string SaveData() => another == null ? "" : another.IntPos.ToString(CultureInfo.InvariantCulture);

    /// <summary>Two belong together only if both say so. The first of them comes first on the map, too, unless they know better.</summary>
    public override void ReadData(string info)
    {
        wanted = int.TryParse(info, CultureInfo.InvariantCulture, out var place) ? place : null;
        if (another != null || MyRoot.Things.OfType<T>().FirstOrDefault(thing => thing != this && thing.IntPos == wanted) is not { another: null } other || other.wanted != IntPos)
            return;
        (another, other.another) = (other, (T)this);
        if (isStartPos == other.isStartPos)
            (isStartPos, other.isStartPos) = (IntPos < other.IntPos, other.IntPos < IntPos);
    }
}
