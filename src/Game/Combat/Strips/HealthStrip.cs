using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.RunningGear;
using Game.Combat.Turrets;
using Game.Data.Tanks;

namespace Game.Combat.Strips;

/// <summary>
/// What players see above a life object: its side, its hit points and armour, each hit and each buff. Other tanks also show their name and rank, the player's
/// own its gun and skills. It only looks on. A tank with more to show derives from it, and names its template in <see cref="BaseLifeObject.HasSpecialHPUI"/>.
/// </summary>
public partial class HealthStrip : VComponent
{
    /// <summary>Seconds for which it outlives its object.</summary>
    const float Afterlife = 0.8f;

    SceneObject? target;
    BaseTankBody? tank;

    /// <summary>Whose it is.</summary>
    public BaseLifeObject? lifeObject { get; private set; }

    public required StripParts Parts { get; init; }

    /// <summary>Whether the player at this device drives the tank.</summary>
    public bool isHoledObject { get; private set; }

    /// <summary>After the camera, or else it would lag behind.</summary>
    protected override int Weight => -100;

    /// <summary>Shows a life object from now on, until that has died.</summary>
    public virtual void Init(BaseLifeObject lo)
    {
        (lifeObject, tank, shownHp) = (lo, lo as BaseTankBody, lo.hp);
        target = lo.Object.FindBelow<HPProxy>()?.Object ?? lo.Object.FindBelow<DamperBody>()?.Object ?? lo.Object;
        Parts.Bar.Begin(lo.HPPercent, lo.hp);
        SetArmor(lo.armor);
        ShowOwner(lo);
        ShowSide(lo);
        if (tank != null)
            Parts.Buffs.InitImmunityIcon(tank);
        Parts.Buffs.Show(lo.buffInfoPool);
        lo.onDead += OnTargetDead;
        lo.onAddBuffInfo += OnAddBuffInfo;
        lo.onRemoveBuffInfo += OnRemoveBuffInfo;
        lo.onGotDamageInfo += OnGotDamageInfo;
        tank?.onMove += Tank_onMove;
        BaseCampObject.onSetLocalTeamID += OnLocalTeamIDSet;
    }

    /// <summary>Takes it away.</summary>
    public virtual void DisableStrip()
    {
        if (lifeObject is not { } lo)
            return;
        lo.onDead -= OnTargetDead;
        lo.onAddBuffInfo -= OnAddBuffInfo;
        lo.onRemoveBuffInfo -= OnRemoveBuffInfo;
        lo.onGotDamageInfo -= OnGotDamageInfo;
        tank?.onMove -= Tank_onMove;
        BaseCampObject.onSetLocalTeamID -= OnLocalTeamIDSet;
        WatchBushes(null);
        (target, lifeObject, tank) = (null, null, null);
        Object.Destroy();
    }

    /// <summary>The player's own tank tells him what it is about to do; of others he wants to know who they are.</summary>
    protected virtual void ShowOwner(BaseLifeObject lo)
    {
        isHoledObject = lo == BaseCampObject.localCampObject || lo.Object.Find<JoyStickController>() != null;
        Parts.OwnFrame.SetActive(isHoledObject);
        Parts.Gauges.SetActive(isHoledObject);
        Parts.NickName.Object.SetActive(!isHoledObject);
        Parts.NickName.Text = lo.nickName;
        Parts.Magazine.Watch(isHoledObject ? lo.Object.FindBelow<BaseTurret>()?.fireCD : null);
        ShowSkill(Parts.FirstSkill, 0);
        ShowSkill(Parts.SecondSkill, 1);
        OpenReversingLight(false);
        ShowTitles(lo);
        SetSpecialProperties(lo.tankBattleData);
        TakeRoom();
    }

    protected override void OnLateUpdate()
    {
        if (lifeObject is not { } lo)
            return;
        if (target.Alive() == null)
        {
            DisableStrip();
            return;
        }
        if (IsHostile(lo) != isHostile)
            ShowSide(lo); // it has changed sides
        UpdatePos();
        if (tank != null)
            Parts.Buffs.UpdateImmunity(tank);
    }

    protected override void OnFixedUpdate()
    {
        if (!isHoledObject)
            return;
        OpenReversingLight(isBackMoving);
        isBackMoving = false;
    }

    protected override void OnDestroy() => DisableStrip();

    void ShowSkill(CooldownCell cell, int place)
    {
        var skill = isHoledObject ? (lifeObject as NetTankBody)?.SkillAt(place) : null;
        cell.Watch(skill?.Cooldown);
        if (skill != null)
            cell.Image.Name = SkillIcon.Of(skill.Tank.tankType, place);
    }

    void OnTargetDead(DeadType how)
    {
        if (shownHp > 0) // it has drowned or fallen, and no hit tells that
            SetHealthPercent(0, -shownHp, 0);
        After(Afterlife, DisableStrip);
    }

    /// <summary>The player's tank may come after the others, and a spectator has none.</summary>
    void OnLocalTeamIDSet(int nid)
    {
        if (lifeObject.Alive() is not { } lo)
            return;
        ShowOwner(lo);
        ShowSide(lo);
    }
}
