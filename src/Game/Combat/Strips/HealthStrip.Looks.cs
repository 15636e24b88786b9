using Game.Combat.Equipment;
using Game.Combat.Paints;
using Game.Data.Battles;

namespace Game.Combat.Strips;

// Whose it is.
public partial class HealthStrip
{
    /// <summary>How good the computer is, for each badge; and from where on it is only a sparring partner.</summary>
    const int LevelsPerTitle = 100, FirstTrainingLevel = 10000;

    static readonly Color teammateForeColor = Color.Hex(0x3FA2FF), enemyForeColor = Color.Hex(0xFF4A45);
    static readonly Color teammateBGColor = Color.Hex(0xFF5A4A), enemyBGColor = Color.Hex(0xFFD23E);
    static readonly Color fullLevelColor = new(0.96f, 0, 0);

    /// <summary>The room of a name: that of the longest tank and of most players.</summary>
    public const float LongestName = 200;

    /// <summary>Half the room of a badge beside a name.</summary>
    const float Beside = 17;

    /// <summary>The height of the buffs above a name.</summary>
    const float BuffPlace = 150;

    HealthColor? healthColor;
    bool isBackMoving, isHostile = true;

    /// <summary>Shows how far the tank has been developed.</summary>
    public void SetSpecialProperties(TankBattleData data)
    {
        var badge = Parts.HighLevelTankIcon;
        badge.Object.SetActive(data.tankOrigionLevel >= 2);
        badge.Name = $"tank_level_{Math.Clamp(data.tankOrigionLevel, 2, Config.MaxTankLevel)}";
        badge.Color = data is { fullUpgraded: true, tankOrigionLevel: Config.MaxTankLevel } ? fullLevelColor : Color.White;
        badge.Rect.At = new(isHoledObject ? -88 : -NameSide, isHoledObject ? 124 : 152);
    }

    bool IsHostile(BaseLifeObject lo) => !isHoledObject && (lo.IsAgainstPlayer ?? isHostile);

    /// <summary>Its colours say whose side it is on. An enemy's strip does not betray him in a bush.</summary>
    void ShowSide(BaseLifeObject lo)
    {
        isHostile = IsHostile(lo);
        Parts.Flicker.StopFlicker();
        Parts.Bar.healthSprite.Color = isHostile ? enemyForeColor : teammateForeColor;
        Parts.Bar.healthSpriteRed.Color = isHostile ? enemyBGColor : teammateBGColor;
        WatchBushes(isHostile ? lo.Object.FindBelow<HealthColor>() : null);
    }

    void WatchBushes(HealthColor? next)
    {
        healthColor?.onGetInBush -= SetInvisible;
        healthColor = next;
        healthColor?.onGetInBush += SetInvisible;
        SetInvisible(healthColor?.inBushState ?? false);
    }

    /// <summary>How far from the middle there is room beside the name.</summary>
    float NameSide => Math.Min(LongestName, Parts.NickName.PreferredSize.X) / 2 + Beside;

    void ShowTitles(BaseLifeObject lo)
    {
        Parts.TitleRow.At = Parts.TitleRow.At with { X = NameSide - Beside + 3 };
        var level = (int?)lo.Object.Find<TankPropertySetter>()?.btaiLevel ?? 0;
        for (var i = 0; i < Parts.Titles.Length; i++)
            Parts.Titles[i].SetActive(!isHoledObject && level < FirstTrainingLevel && i < level / LevelsPerTitle);
    }

    /// <summary>Without a name, a rank or gauges, the buffs come down to the bar.</summary>
    void TakeRoom()
    {
        hasHead = isHoledObject || Parts.NickName.Text != "" || Parts.Titles[0].IsSwitchedOn || Parts.HighLevelTankIcon.Object.IsSwitchedOn;
        PlaceHead();
    }

    void OpenReversingLight(bool f)
    {
        foreach (var light in Parts.ReversingLights)
            light.SetActive(f);
    }

    void Tank_onMove(Vector2 dir, bool forwardMove) => isBackMoving = !forwardMove;
}
