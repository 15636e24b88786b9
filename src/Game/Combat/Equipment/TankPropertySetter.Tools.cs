namespace Game.Combat.Equipment;

// Where the numbers go.
public partial class TankPropertySetter
{
    /// <summary>All peers: what the tank has taken into battle.</summary>
    public void CSInit_Common_ByTankBattleData()
    {
        var data = tank.tankBattleData;
        Tool_SetTankProperty(TankProperty.Skill1, data.skill1);
        Tool_SetTankProperty(TankProperty.Skill2, data.skill2);
        Tool_SetTankFixedProperties();
        if (turret == null)
            return;
        turret.shellType = data.shellType;
        turret.InitSecondShell(data.shellType_second);
    }

    /// <summary>What no upgrade changes.</summary>
    public void Tool_SetTankFixedProperties()
    {
        var row = TableReader.TankPropertiesTable[(int)tank.tankType];
        tank.bouncingRate = row.bouncing_rate * 0.01f;
        turret?.SetFireCD(row.cd);
        if (Network.IsServer) // clients hear of its speed, and of what has changed that since
            tank.BuffSpeed.BaseV = row.speed * 0.1f;
    }

    /// <summary>For the two skills, the value is their level.</summary>
    public void Tool_SetTankProperty(TankProperty property, int value)
    {
        switch (property)
        {
            case TankProperty.Health:
                tank.SerAPI_InitHP(value);
                break;
            case TankProperty.Armor:
                tank.armor = value;
                break;
            case TankProperty.Damage:
                turret?.shellDamage.damage = value;
                break;
            case TankProperty.InnerDefence:
                tank.innerDefence = value;
                break;
            case TankProperty.Skill1:
                tank.SkillAt(0)?.SetLevel(value);
                break;
            case TankProperty.Skill2:
                tank.SkillAt(1)?.SetLevel(value);
                break;
        }
    }
}
