namespace Game.Combat.Skills;

/// <summary>A skill that waits for its frame. A later order takes its place.</summary>
struct SkillOrder
{
    (int Frame, Payload Bytes)? waiting;

    public void Set(Payload bytes, int frame) => waiting = (frame, bytes);

    /// <summary>Hands the order out, once its frame is over.</summary>
    public bool TryTake(int currentFrame, out Payload bytes)
    {
        bytes = waiting?.Bytes ?? default;
        if (waiting is not { } order || order.Frame >= currentFrame)
            return false;
        waiting = null;
        return true;
    }
}
