/*
 * Checks the paint table lazily, in two passes: first for tanks without a row of their own, then
 * for rows with an unknown icon or a wrong place.
 */
using Game.Data.Checks;

namespace Game.Combat.Paints;

/// <summary>The paints of tanks.</summary>
sealed class PaintCheck : TableCheck
{
    const string Table = "TankPaint";

    public override IEnumerable<string> Find()
    {
        // A tank's own paint has the tank's number times 1000 as its id: tank 3 needs row 3000.
        foreach (var tank in Enum.GetValues<TankType>())
            if (!TableReader.TankPaintTable.ContainsKey((int)tank * 1000))
                yield return Fault(Table, (int)tank * 1000, "id", $"{tank} has no paint of its own.");
        // A row yields one fault at most, as its place is checked only if its icon is known;
        // WrongPlace gives the column to blame, or null.
        foreach (var paint in TableReader.TankPaintTable.Values)
            if (!TankPaints.Names.Contains(paint.icon))
                yield return Fault(Table, paint.id, "icon", $"there is no paint \"{paint.icon}\".");
            else if (TankCheck.WrongPlace(paint.id, paint.cost_type, paint.tank_level_limit) is { } fault)
                yield return Fault(Table, paint.id, fault, "it makes no sense.");
    }
}
