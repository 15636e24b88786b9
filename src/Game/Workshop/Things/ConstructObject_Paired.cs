using System.Globalization;

namespace Game.Workshop.Things;

/// <summary>Does something only together with another one of its kind.</summary>
/// <typeparam name="T">Its own class.</typeparam>
public abstract class ConstructObject_Paired<T> : ConstructObject where T : ConstructObject_Paired<T>
{
    /// <summary>Where the other one should stand: <see cref="ConstructObject.IntPos"/>.</summary>
    int? wanted;

    SceneObject? _lineObj;

    /// <summary>Null if it stands alone.</summary>
    public T? another { get => field.Alive(); private set; }

    /// <summary>Whether it is the first of the two.</summary>
    public bool isStartPos { get; protected set; }

    public override bool NeedSaveData => true;
    public override string SaveData() => another == null ? "" : another.IntPos.ToString(CultureInfo.InvariantCulture);

    /// <summary>Finds the one that has waited for it longest.</summary>
    public override void OnSet()
    {
        if (another == null && MyRoot.SceneObjs[TypeID].OfType<T>().FirstOrDefault(thing => thing != this && thing.another == null) is { } first)
            (first.another, first.isStartPos, another, isStartPos) = ((T)this, true, first, false);
    }

    public override void OnPutInDesign()
    {
        if (isStartPos)
            CreatePairLine();
        else
            another?.CreatePairLine();
    }

    public override void OnGetOutScene()
    {
        base.OnGetOutScene();
        another?.StandAlone();
        StandAlone();
    }

    void StandAlone()
    {
        DestroyPairLine();
        (another, isStartPos) = (null, false);
    }

    /// <summary>Shows which two belong together: from the white end to the black one.</summary>
    public void CreatePairLine()
    {
        const int Parts = 12;
        if (_lineObj.Alive() != null || another == null)
            return;
        var (from, to) = (Object.Position + Vector3.UnitY, another.Object.Position + Vector3.UnitY);
        _lineObj = Object.Add(new SceneObject("PairLine"));
        for (var i = 0; i < Parts; i++)
            _lineObj.Add(new SceneObject("part")
            {
                new Line
                {
                    Width = 0.1f, Color = Color.Lerp(Color.White, Color.Black, i / (Parts - 1f)),
                    Points = { Vector3.Lerp(from, to, (float)i / Parts), Vector3.Lerp(from, to, (i + 1f) / Parts) },
                },
            });
    }

    public void DestroyPairLine() => _lineObj.Alive()?.Destroy();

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
