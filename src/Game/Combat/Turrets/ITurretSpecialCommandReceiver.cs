namespace Game.Combat.Turrets;

/// <summary>A turret that has commands of its own.</summary>
public interface ITurretSpecialCommandReceiver
{
    void OnTurretSpecialCommand(int frame, int msgID, Payload payLoad);
}
