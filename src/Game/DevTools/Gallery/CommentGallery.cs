/*
 * Puts sample comments and one notice over the home screen, which it borrows from another gallery
 * and extends with a Talk component; the row sets the type of the first comment.
 */
using Game.Social.Comments;
using Game.Social.Notices;

namespace Game.DevTools.Gallery;

/// <summary>What players say to everybody, as it flies over the home screen: "Gallery/Comments/Talk", and "Show" for one that fills the screen.</summary>
[Resource("Gallery/Comments")]
sealed class CommentGallery : TemplateTable<BarrageType>
{
    protected override IReadOnlyDictionary<string, BarrageType> Rows => new Dictionary<string, BarrageType> { ["Talk"] = BarrageType.Normal, ["Show"] = BarrageType.FullScreen };

    protected override SceneObject Build(string name, BarrageType type)
    {
        // The borrowed scene gets this row's name in place of its own.
        var home = Template.Draft("Gallery/Home/HomeTank");
        home.Name = name;
        home.Add(new Talk { Type = type });
        return home;
    }

    sealed class Talk : Component
    {
        public required BarrageType Type { get; init; }

        protected override void OnStart()
        {
            // Only the first comment follows the row; the other two stay the same, so "Show" mixes
            // a full-screen comment with ordinary ones. The controller's instance must exist by
            // the time this starts.
            BarragesController.instance!.OnGetBarrages(
            [
                new() { barrageType = Type, content = "Who wants to play?" },
                new() { barrageType = BarrageType.Self, content = "I do <3" },
                new() { barrageType = BarrageType.Normal, content = "坦克大王来了！" },
            ]);
            PushView.PushContent("The server takes a break at 8 o'clock. Back in 5 minutes!");
        }
    }
}
