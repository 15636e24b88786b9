namespace System.Runtime.CompilerServices;

/// <summary>Lets this old target use records.</summary>
static class IsExternalInit;
