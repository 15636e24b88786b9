using Game.Battle.Records;
using Game.Battlefield.Cameras;
using Game.Combat.Equipment;
using Game.Combat.Paints;

namespace Game.Combat.Strips;

// Whose it is, and where it hangs.
public partial class HealthStrip
{
    /// <summary>Pixels of a unit, in parts of those of the canvas.</summary>
    const float UsualScale = 0.75f;

    /// <summary>From as many metres on, a strip gets smaller while the camera flies with something.</summary>
    const float scaleDis = 10;

    /// <summary>How good the computer is, for each badge; and from where on it is only a sparring partner.</summary>
    const int LevelsPerTitle = 100, FirstTrainingLevel = 10000;

    static readonly Color teammateForeColor = Color.Hex(0x3FA2FF), enemyForeColor = Color.Hex(0xFF4A45);
    static readonly Color teammateBGColor = Color.Hex(0xFF5A4A), enemyBGColor = Color.Hex(0xFFD23E);
    static readonly Color fullLevelColor = new(0.96f, 0, 0);

    /// <summary>The widest name, and half the room of a badge beside it.</summary>
    const float LongestName = 116, Beside = 17;

    HealthColor? healthColor;
    bool isBackMoving, isInvisible;

    /// <summary>Where its object is on the screen, in pixels.</summary>
    internal Vector2 Spot { get; private set; }

    /// <summary>How far it has moved up to be in nobody's way, in pixels.</summary>
    internal float Lift { get; set; }

    internal bool IsSeen => Parts.Group.Alpha > 0;

    /// <summary>Hangs it above its object, on whole pixels.</summary>
    public void UpdatePos()
    {
        if (Camera.Main is not { } camera || target.Alive() is not { } anchor)
            return;
        var place = camera.ToScreen(anchor.Position);
        var isSeen = place.Z > 0 && (!isInvisible || lifeObject is { hp: <= 0 }); // a wreck hides nowhere
        Parts.Group.Alpha = isSeen ? 1 : 0;
        if (!isSeen)
            return;
        Spot = new(place.X, place.Y);
        Object.Position = new(MathF.Round(Spot.X), MathF.Round(Spot.Y + Lift), 0);
        Parts.Hits.Position = new(Spot, 0);
        var distance = Vector3.Distance(anchor.Position, camera.Object.Position);
        var scale = float.Lerp(1, Math.Min(1, scaleDis / distance), CameraController.instance.Alive()?.IsolatePercent ?? 0);
        if (Object.LocalScale.X != scale * UsualScale)
            Object.LocalScale = new(scale * UsualScale);
    }

    /// <summary>Hides it, as for an enemy in a bush.</summary>
    public void SetInvisible(bool invisible) => isInvisible = invisible;

    /// <summary>Shows how far the tank has been developed.</summary>
    public void SetSpecialProperties(TankBattleData data)
    {
        var badge = Parts.HighLevelTankIcon;
        badge.Object.SetActive(data.tankOrigionLevel >= 2);
        badge.Name = $"tank_level_{Math.Clamp(data.tankOrigionLevel, 2, Config.MaxTankLevel)}";
        badge.Color = data is { fullUpgraded: true, tankOrigionLevel: Config.MaxTankLevel } ? fullLevelColor : Color.White;
        badge.Rect.At = new(isHoledObject ? -88 : -NameSide, isHoledObject ? 124 : 152);
    }

    /// <summary>Its colours say whose side it is on. An enemy's strip does not betray him in a bush.</summary>
    void ShowSide(BaseLifeObject lo)
    {
        var isHostile = !isHoledObject && lo.IsHostile(BaseCampObject.localTeamID);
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

    void OpenReversingLight(bool f)
    {
        foreach (var light in Parts.ReversingLights)
            light.SetActive(f);
    }

    void Tank_onMove(Vector2 dir, bool forwardMove) => isBackMoving = !forwardMove;
}
