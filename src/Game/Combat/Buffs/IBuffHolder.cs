namespace Game.Combat.Buffs;

/// <summary>Shows the buffs it has. Only the server decides which; elsewhere what is sent is left out.</summary>
public interface IBuffHolder : IMortal
{
    /// <summary>A number that no other buff of this holder has.</summary>
    int RequestBuffID();

    void SendAddBuff(BuffInfo info);

    /// <summary>Takes a buff away before its time. Others go by themselves.</summary>
    void SendRemoveBuff(int id);
}
