using Game.Workshop.Talk;

namespace Game.Workshop.Review;

/// <summary>A school report on which the reviewer says what he thinks of a map. What he has written stays there as long as he is on the map.</summary>
public sealed class CMapReviewScoreView : BaseView
{
    [field: ThreadStatic] public static CMapReviewScoreView? Current { get => field.Alive(); private set; }

    public required TextField inputField_extraInfo { get; init; }

    /// <summary>Who has finished the map does not leave without his verdict.</summary>
    public required UiObject cancelButton { get; init; }

    /// <summary>Says in a word how hard it is.</summary>
    public required Label Hardness { get; init; }

    public required Label Title { get; init; }

    public CMapReviewScoreToggle? currentToggle { get; private set; }
    public CMapReviewDifficultyToggle? currentDifficultyToggle { get; private set; }

    /// <param name="pauseMode">Whether he may put it off.</param>
    public static void ShowView(bool pauseMode)
    {
        if (Current is not { } view)
            return;
        view.cancelButton.SetActive(pauseMode);
        view.Title.Text = CMapCenter.CurrentTitle;
        view.PresentView(true);
        ReviewSounds.Paper.Play();
    }

    public void OnScoreToggleOn(CMapReviewScoreToggle toggle) => currentToggle = Choose(currentToggle, toggle);

    public void OnDifficultyToggleOn(CMapReviewDifficultyToggle toggle)
    {
        currentDifficultyToggle = Choose(currentDifficultyToggle, toggle);
        Hardness.Text = currentDifficultyToggle == null ? "" : Localization.Get(CMapCommon.Difficulties[toggle.difficulty]);
    }

    public void OnConfirmButtonClick()
    {
        var note = inputField_extraInfo.Text;
        if (currentToggle == null)
            AlertView.ShowAlertViewByLocalizeKey("please_select_for_rating", null);
        else if (currentDifficultyToggle == null)
            AlertView.ShowAlertViewByLocalizeKey("please_select_difficulty", null);
        else if (note.Length > CMapCommon.REVIEW_MAX_CONTENT)
            AlertView.ShowAlertView(Localization.Get("extra_info_too_long", CMapCommon.REVIEW_MAX_CONTENT), null);
        else
            NetCMapReviewModule.Instance?.RequestFinishReviewMap(CMapCenter.ReviewID,
                new() { score = currentToggle.score, difficulty = currentDifficultyToggle.difficulty, extraInfo = note });
    }

    public void OnCancelButtonClick()
    {
        if (cancelButton.IsActive)
            PresentView(false);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Current = this;
    }

    /// <summary>Who taps what he has chosen takes it back.</summary>
    static T? Choose<T>(T? before, T tapped) where T : ReviewToggle
    {
        before?.SetSelected(false);
        if (before == tapped)
            return null;
        tapped.SetSelected(true);
        return tapped;
    }
}
