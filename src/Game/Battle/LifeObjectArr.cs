using Game.Combat;

namespace Game.Battle;

/// <summary>The places of a team. Whoever is destroyed leaves his free.</summary>
public readonly struct LifeObjectArr(int length)
{
    readonly BaseLifeObject?[] arr = new BaseLifeObject?[length];

    public BaseLifeObject? this[int i] { get => arr[i].Alive(); set => arr[i] = value; }

    public int Count => arr.Count(static life => life.Alive() != null);

    /// <summary>Takes the first free place, and answers which; -1 if there is none.</summary>
    public int Add(BaseLifeObject life)
    {
        var free = Array.FindIndex(arr, static life => life.Alive() == null);
        if (free >= 0)
            arr[free] = life;
        return free;
    }

    public void Remove(BaseLifeObject life)
    {
        for (var i = 0; i < arr.Length; i++)
            if (arr[i] == life)
                arr[i] = null;
    }

    public void RemoveAt(int i) => arr[i] = null;
    public bool Contains(BaseLifeObject life) => IndexOf(life) >= 0;
    public int IndexOf(BaseLifeObject life) => Array.IndexOf(arr, life);

    /// <summary>Frees the places of all that it holds for.</summary>
    public void RemoveAll(Func<BaseLifeObject, bool> isGone)
    {
        for (var i = 0; i < arr.Length; i++)
            if (this[i] is { } life && isGone(life))
                arr[i] = null;
    }
}
