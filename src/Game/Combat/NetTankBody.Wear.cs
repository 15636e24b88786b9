using Game.Combat.Frames;

namespace Game.Combat;

// What it has used up, and how it comes into the battle that is not as good as new.
public partial class NetTankBody
{
    byte[]? packedWear;
    bool mustLoad, hasStarted;

    /// <summary>Server: what its player has used up before. Set it before the tank is spawned.</summary>
    public Wear? Wear
    {
        get;
        set
        {
            field = value;
            (packedWear, mustLoad) = (value?[tankType], value is { IsLoading: true });
        }
    }

    IWearsOut[] WearingParts => [.. Object.Components.ToArray().OfType<IWearsOut>(), .. turret is { } gun ? [gun] : Array.Empty<IWearsOut>()];

    /// <summary>Has all its parts write what they have used up.</summary>
    public byte[] PackWear()
    {
        using var writer = PacketWriter.Rent();
        writer.Write(NetFrame.CurrentFrame);
        foreach (var part in WearingParts)
            part.WriteWear(writer);
        return writer.Bytes.ToArray();
    }

    protected override void WriteInitial(PacketWriter writer)
    {
        base.WriteInitial(writer);
        writer.Write(hasStarted ? PackWear() : packedWear);
        writer.Write(mustLoad);
    }

    protected override void ReadInitial(ref PacketReader reader)
    {
        base.ReadInitial(ref reader);
        reader.Read(out packedWear);
        reader.Read(out mustLoad);
    }

    /// <summary>All its parts stand, and have their numbers, but have not started yet.</summary>
    void UnpackWear()
    {
        if (packedWear != null)
        {
            var reader = new PacketReader(packedWear);
            reader.Read(out int frame);
            foreach (var part in WearingParts)
                part.ReadWear(ref reader, Math.Max(0, NetFrame.CurrentFrame - frame) * Time.Step);
            if (!reader.Complete)
                Log.Error($"{this}: its parts have not read what they wrote of their wear.");
        }
        if (mustLoad)
            turret?.Unload();
        (packedWear, mustLoad, hasStarted) = (null, false, true);
    }
}
