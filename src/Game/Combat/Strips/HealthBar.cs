namespace Game.Combat.Strips;

/// <summary>The bars of a strip: what is left, what has just been lost, and the armour below.</summary>
public sealed class HealthBar : UiComponent
{
    public const float stripWidth = 140, stripHeight = 10, armorStripHeight = 4;

    /// <summary>As much armour fills its bar. More makes it longer than the other.</summary>
    public const int MAX_ARMOR = 200;

    /// <summary>Seconds until the trailing bar has caught up.</summary>
    const float aniDuration = 1;

    float targetW, redStartWidth;
    float aniTime = aniDuration;

    /// <summary>What is left.</summary>
    public required Box healthSprite { get; init; }

    /// <summary>What has just been lost.</summary>
    public required Box healthSpriteRed { get; init; }

    /// <summary>Flashes over what has just been lost.</summary>
    public required UiObject effectRectTransform { get; init; }

    public required VController effectImageCtrl { get; init; }

    public required UiObject armorRectTransform { get; init; }
    public required Label hpText { get; init; }
    public required VScale hpScale { get; init; }
    public required VColor hpColor { get; init; }

    /// <summary>Shows a new one as it is: who comes into a battle late, or comes back, sees who is hurt.</summary>
    /// <inheritdoc cref="SetHealth"/>
    public void Begin(float percent, int hp)
    {
        aniTime = aniDuration;
        healthSprite.Rect.Width = percent * stripWidth;
        SetTrail(percent * stripWidth);
        hpText.Text = Numerals.Of(hp);
    }

    /// <param name="percent">From 0 to 1.</param>
    public void SetHealth(float percent, int hp, bool isHeal)
    {
        healthSprite.Rect.Width = targetW = percent * stripWidth;
        (aniTime, redStartWidth) = (0, healthSpriteRed.Rect.Width);
        effectImageCtrl.Play(true);
        hpText.Text = Numerals.Of(hp);
        hpScale.SetPercent(0);
        hpScale.Play(true);
        hpColor.to = isHeal ? Palette.Good : HitNumber.Hurt;
        hpColor.SetPercent(0);
        hpColor.Play(true);
    }

    public void SetArmor(int armor)
    {
        armorRectTransform.Width = armor * stripWidth / MAX_ARMOR;
        armorRectTransform.SetActive(armor > 0);
    }

    protected override void OnLateUpdate()
    {
        if (aniTime >= aniDuration)
            return;
        aniTime = Math.Min(aniDuration, aniTime + Time.Delta);
        SetTrail(float.Lerp(redStartWidth, targetW, Ease.Smooth(aniTime / aniDuration)));
    }

    void SetTrail(float width) => healthSpriteRed.Rect.Width = effectRectTransform.Width = width;
}
