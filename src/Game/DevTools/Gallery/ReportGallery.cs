/*
 * Opens the review sheet for a map and sets one score and one difficulty on it, through the same
 * view methods that take a toggle as their argument.
 */
using Game.Workshop.Review;

namespace Game.DevTools.Gallery;

/// <summary>The report on which a map is judged, half filled in.</summary>
[Resource("Gallery/Report")]
sealed class ReportGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new BaseSceneController(),
        new UiObject("interface") { new Canvas(), new("ground", Anchor.Fill) { new Backdrop() } },
        ReportSheet.Build(),
        new Pupil(),
    };

    sealed class Pupil : Component
    {
        protected override void OnStart()
        {
            CMapCenter.CurrentTitle = "Half a Brick (小虎队长)";
            CMapReviewScoreView.ShowView(pauseMode: true);
            // Read only after ShowView, as a view must be there by now.
            var view = CMapReviewScoreView.Current!;
            // Indexes count from 0: this takes the fourth score toggle, and the next line the
            // third difficulty toggle.
            view.OnScoreToggleOn(view.Object.FindAllBelow<CMapReviewScoreToggle>()[3]);
            view.OnDifficultyToggleOn(view.Object.FindAllBelow<CMapReviewDifficultyToggle>()[2]);
        }
    }
}
