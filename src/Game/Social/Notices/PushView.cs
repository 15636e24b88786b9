namespace Game.Social.Notices;

/// <summary>A word from the game server to all who are there: a note on a spring, wherever the player is.</summary>
public sealed class PushView : NoteView
{
    [field: ThreadStatic] public static PushView? instance { get => field.Alive(); private set; }

    public static void PushContent(string c) => (instance ?? Template.Make(PushNote.Path).FindBelow<PushView>(inactive: true)!).PresentView(c);

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }
}
