namespace GameServer.Accounts;

/// <summary>A player's account elsewhere: who he is there opens his account here.</summary>
readonly record struct Identity(SocialType Type, string Person)
{
    public bool IsKnown => Type != SocialType.None && Person.Length > 0;
}
