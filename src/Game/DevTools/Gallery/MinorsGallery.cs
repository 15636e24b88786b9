/*
 * Opens one dialog of the AntiAddictionController for each row. A row is an action that sets an
 * age level where it needs one and then presents a view. Build only lays out the scene and hands
 * the action to Opening, which runs it at the start.
 */
using Game.Account.Minors;

namespace Game.DevTools.Gallery;

/// <summary>What players read where the law limits the hours of minors: <c>Gallery/Minors/Child</c>, and others for each age and each dialog.</summary>
[Resource("Gallery/Minors")]
sealed class MinorsGallery : TemplateTable<Action<AntiAddictionController>>
{
    protected override IReadOnlyDictionary<string, Action<AntiAddictionController>> Rows => new Dictionary<string, Action<AntiAddictionController>>
    {
        ["Verify"] = static minors => minors.verifyView.PresentView(true),
        ["Choice"] = static minors => minors.chooseVerifyView.PresentView(true),
        ["Failed"] = static minors => minors.alertVerifyFailedView.PresentView(true),
        ["Unknown"] = static minors =>
        {
            // The level is set before the view is presented, so that the view opens with it in
            // place; the rows below keep the same order.
            AntiAddictionController.TestSetAntiLevel1();
            minors.arriveTimeLimitView.PresentView(true);
        },
        ["Child"] = static minors =>
        {
            AntiAddictionController.TestSetAntiLevel2();
            minors.healthyTipView.PresentView(true);
        },
        ["Teen"] = static minors =>
        {
            AntiAddictionController.TestSetAntiLevel3();
            minors.arriveTimeLimitView.PresentView(true);
        },
        ["Young"] = static minors =>
        {
            AntiAddictionController.TestSetAntiLevel4();
            minors.remainingTimeView.PresentView(true);
        },
        ["Adult"] = static minors =>
        {
            // No view is named here: TestChildrenLimit decides what, if anything, is shown at this
            // level.
            AntiAddictionController.TestSetAntiLevel5();
            minors.TestChildrenLimit();
        },
    };

    protected override SceneObject Build(string name, Action<AntiAddictionController> open) => new(name)
    {
        new BaseSceneController(),
        new UiObject("canvas") { new Canvas(), new("ground", Anchor.Fill) { new Backdrop() } },
        AntiAddictionDialogs.Build(),
        new Opening { Open = open },
    };

    sealed class Opening : Component
    {
        public required Action<AntiAddictionController> Open { get; init; }

        /// <summary>
        /// The controller comes from a static instance, which has to be set by the time this
        /// starts. Without one the action gets null and fails at its first use of it.
        /// </summary>
        protected override void OnStart() => Open(AntiAddictionController.instance!);
    }
}
