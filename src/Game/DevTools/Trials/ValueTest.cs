namespace Game.DevTools.Trials;

/// <summary>Plays the rules of damage through: how many shots one tank needs for another of its own level, with each kind of shell.</summary>
sealed class ValueTest : Component
{
    /// <summary>Levels from one pass to the next, and percent that shells gain with it.</summary>
    const int Passes = 6, LevelsPerPass = 5, PercentPerPass = 20;

    /// <summary>Who does no damage would shoot for ever.</summary>
    const int MostShots = 1000;

    bool hasLogState;

    public required Property hp { get; init; }
    public required Property armor { get; init; }
    public required Property damage { get; init; }

    /// <summary>Percent of the hits that are critical.</summary>
    public int critRate { get; private set; }

    /// <summary>Armour that a hit takes off, before <see cref="apRate"/>.</summary>
    public int ap { get; private set; }

    /// <summary>Shots of this series.</summary>
    public int times { get; private set; }

    public float addtivePercent { get; init; }
    public float apRate { get; init; } = 1;

    /// <summary>Null for one that is only shot at.</summary>
    public ValueTest? target { get; init; }

    protected override void OnStart()
    {
        if (target == null)
            return;
        for (var i = 0; i < Passes; i++)
        {
            foreach (var property in new[] { hp, armor, damage, target.hp, target.armor, target.damage })
                property.level = LevelsPerPass * i;
            Log.Info($"========当前等级：{i}========");
            var percent = PercentPerPass * i;
            Shoot("使用高爆弹", () => (0, percent));
            Shoot("使用穿甲弹", () => (percent, 0));
            Shoot("使用穿甲弹，高爆", () => target.armor.v > 0 ? (percent, 0) : (0, percent));
        }
    }

    /// <summary>Until the target has had enough.</summary>
    void Shoot(string name, Func<(int Ap, int CritRate)> load)
    {
        Log.Info($"--------{name}--------");
        foreach (var property in new[] { hp, armor, damage, target!.hp, target.armor, target.damage })
            property.Init();
        (times, hasLogState) = (0, false);
        while (target.hp.v > 0 && times < MostShots)
        {
            (ap, critRate) = load();
            Hit(target);
        }
    }

    void Hit(ValueTest other)
    {
        if (!hasLogState)
            Log.Info($"伤害：{damage.v} 穿甲：{ap} 暴击率：{critRate} == 目标生命值：{other.hp.v} 目标装甲：{other.armor.v}");
        hasLogState = true;
        var (health, before) = (other.hp.v, other.armor.v);
        other.armor.v = Math.Max(0, before - (int)(apRate * ap));
        var critical = critRate <= 0 ? 1 : MathF.Max(0, (200 - before) / 200f) + 1.4f;
        var done = (int)(100f / (other.armor.v + 100) * (addtivePercent + 1) * damage.v * (1 - critRate / 100f + critRate / 100f * critical));
        other.hp.v = Math.Max(0, health - done);
        times++;
        Log.Info($"血量：{health}>{other.hp.v} 装甲:{before}>{other.armor.v} 伤害：{done} 共：{times}次");
    }
}
