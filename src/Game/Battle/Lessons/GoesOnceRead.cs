namespace Game.Battle.Lessons;

/// <summary>Takes a <see cref="StepBanner"/> away when it has been read: enemies come from there, too. The arrow goes on showing where to go.</summary>
sealed class GoesOnceRead : UiComponent
{
    /// <summary>Seconds, with those of a countdown.</summary>
    const float ReadingTime = 8;

    float seen;

    public void Repeat()
    {
        seen = 0;
        Object.Get<VController>().Play(true);
    }

    protected override void OnUpdate()
    {
        if (seen < ReadingTime && (seen += Time.Delta) >= ReadingTime)
            Object.Get<VController>().Play(false);
    }
}
