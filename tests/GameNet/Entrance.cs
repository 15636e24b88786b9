using Game.Net;

namespace Tests.GameNet;

/// <summary>A login that succeeds when the test says so.</summary>
sealed class Entrance : BaseLoginModule
{
    public override void RequestLogin() { }

    public void LogIn() => TellLogin(new());
}
