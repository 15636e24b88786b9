// Runs the tests where no SDK does it.
using Microsoft.Testing.Platform.Builder;
using NUnit.VisualStudio.TestAdapter.TestingPlatformAdapter;

var builder = await TestApplication.CreateBuilderAsync(args);
builder.AddNUnit(() => [System.Reflection.Assembly.Load("Tests")]);
using var application = await builder.BuildAsync();
return await application.RunAsync();
