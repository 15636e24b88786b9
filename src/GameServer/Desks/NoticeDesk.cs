namespace GameServer.Desks;

/// <summary>Tells players what they should know.</summary>
sealed class NoticeDesk : Desk
{
    /// <summary>Count it up with each change of the user agreement: every player is then asked again whether he accepts it.</summary>
    const int AgreementVersion = 1;

    /// <summary>What all players are to read, if the file is there. It can be written at any time, and each player reads it once.</summary>
    static string Notice => Path.Combine(Application.Current.Folder, "notice.txt");

    public override void Init()
    {
        Answer(Msg.AGREEMENT_VERSION_CODE, static _ => AgreementVersion);
        Answer<string>(Msg.NOTICE, static (_, known) =>
            File.Exists(Notice) && File.ReadAllText(Notice).Trim() is { Length: > 0 } text && STool.GetMD5(text) != known ? text : Reply.None);
    }
}
