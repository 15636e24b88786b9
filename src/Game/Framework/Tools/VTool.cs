namespace Game.Framework.Tools;

/// <summary>Lists of the interface that follow their data.</summary>
public static class VTool
{
    /// <summary>
    /// Makes a list of cells as long as its data, with copies of the first cell, and numbers their names. With no data, the first cell stays
    /// as the pattern for later, out of sight.
    /// </summary>
    public static void RegularList<T>(List<T> list, int count) where T : Component
    {
        if (list.Count == 0)
        {
            DLog.L(() => "链表至少1个数值");
            return;
        }
        var first = list[0].Object;
        while (list.Count < count)
            list.Add(first.Copy().Get<T>());
        while (list.Count > Math.Max(1, count))
        {
            list[^1].Object.SetActive(false);
            list[^1].Object.Destroy(); // at the end of the frame: a click on the cell may have led here
            list.RemoveAt(list.Count - 1);
        }
        if (count <= 0)
        {
            first.SetActive(false);
            return;
        }
        var name = first.Name.Contains('_') ? first.Name[..(first.Name.LastIndexOf('_') + 1)] : first.Name + "_";
        for (var i = 0; i < count; i++)
        {
            list[i].Object.Name = name + i;
            list[i].Object.SetActive(true);
        }
    }

    /// <summary>Offers the members of an enumeration.</summary>
    /// <param name="filter">Which of them; all, unless given.</param>
    /// <returns>What each option stands for.</returns>
    public static IReadOnlyList<T> InitDropDownByEnumType<T>(Dropdown dropDown, Func<T, bool>? filter = null) where T : struct, Enum
    {
        var values = Enum.GetValues<T>().Where(filter ?? (_ => true)).ToArray();
        dropDown.Options = [.. values.Select(value => value.ToString())];
        return values;
    }
}
