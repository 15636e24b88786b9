namespace Game.Combat.Movement;

/// <summary>
/// What has been heard of a tank and is still to come, by frames. For each frame the more important record counts: a flight over a drive over a stop.
/// </summary>
public sealed class MovementQueue
{
    readonly List<FrameMovementElement> records = new(16);

    public int Count => records.Count;
    public FrameMovementElement First => records[0];
    public FrameMovementElement Last => records[^1];

    public void Add(in FrameMovementElement record)
    {
        var place = records.Count;
        while (place > 0 && records[place - 1].frame > record.frame)
            place--;
        if (place == 0 || records[place - 1].frame < record.frame)
            records.Insert(place, record);
        else if (records[place - 1].movetype < record.movetype)
            records[place - 1] = record;
    }

    public void RemoveFirst() => records.RemoveAt(0);

    public void Clear() => records.Clear();
}
