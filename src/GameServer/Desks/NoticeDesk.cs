namespace GameServer.Desks;

/// <summary>Tells players what they should know.</summary>
sealed class NoticeDesk : Desk
{
    /// <summary>Count it up with each change of the user agreement: every player is then asked again whether he accepts it.</summary>
    const int AgreementVersion = 1;

    public override void Init() => Answer(Msg.AGREEMENT_VERSION_CODE, static _ => AgreementVersion);
}
