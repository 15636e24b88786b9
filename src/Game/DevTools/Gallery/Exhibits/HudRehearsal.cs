/*
 * Plays a battle on a HUD without one: the keys start cooldowns, and the bars and damage numbers
 * follow from them. The first skill is the gun, whose time left drives both the reload ring and
 * the numbers over the foes. Use changes the bars at a press, while OnUpdate counts down and
 * redraws.
 */
namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Lets the parts of a HUD move as they do in a battle.</summary>
public sealed class HudRehearsal : Component
{
    const float ReloadTime = 2.5f, DamageTime = 0.8f;

    /// <summary>
    /// Matched to Skills by index, so there can be no more than four skills. The first must stay
    /// ReloadTime, because OnUpdate divides by that.
    /// </summary>
    static readonly float[] SkillTimes = [ReloadTime, 12, 9, 7];

    public required ProgressBar Health { get; init; }
    public required Box Reload { get; init; }
    public required Cooldown[] Skills { get; init; }
    public required ProgressBar[] Foes { get; init; }

    protected override void OnStart()
    {
        for (var i = 0; i < Skills.Length; i++)
        {
            // The gun starts ready, the others partly through their wait: 3.6 of 12 seconds, 5.4
            // of 9 and 6.3 of 7 are left.
            var (skill, seconds) = (Skills[i], SkillTimes[i]);
            (skill.Length, skill.Left) = (seconds, seconds * i * 0.3f);
            skill.Counts = i > 0;
            skill.Object.Parent!.Get<Button>().Clicked = () => Use(skill);
        }
    }

    protected override void OnUpdate()
    {
        foreach (var skill in Skills)
            if (skill.Left > 0)
                skill.Left -= Time.Delta;
        Reload.FillAmount = 1 - Skills[0].Left / ReloadTime;
        // The gun's time since the shot is the age of the number. Before the first shot it is 2.5
        // seconds, past DamageTime, so the number is faded out.
        foreach (var foe in Foes)
            Rise(foe.Object.Parent!.Find("damage")!.Get<Label>(), ReloadTime - Skills[0].Left);
    }

    /// <summary>The number of a hit rises from the tank and fades away.</summary>
    static void Rise(Label damage, float age)
    {
        var part = Math.Clamp(age / DamageTime, 0, 1);
        // Rises fast and then slows: halfway through it is already 30 of 40 up, with 0.875 of its
        // colour left.
        damage.Rect.Shift = new(0, 40 * part * (2 - part));
        damage.Color = Color.White.Fade(1 - part * part * part);
    }

    void Use(Cooldown skill)
    {
        if (skill.Left > 0)
            return;
        skill.Left = skill.Length;
        // A shot takes 0.13 from each foe, and one at 0.15 or less is full again. Other skills
        // heal by 0.1 and drop to 0.3 from 0.9 on, so the bars never come to rest.
        if (skill == Skills[0])
            foreach (var foe in Foes)
                foe.Value = foe.Value > 0.15f ? foe.Value - 0.13f : 1;
        else
            Health.Value = Health.Value < 0.9f ? Health.Value + 0.1f : 0.3f;
    }
}
