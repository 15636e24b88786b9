@echo off
rem Builds the game and starts it.
cd /d "%~dp0"
where dotnet >nul 2>nul || (echo The .NET SDK 10 is missing: https://dotnet.microsoft.com/download & pause & exit /b 1)
echo Building ...
dotnet build src\Clatterfield -c Release -v q -clp:NoSummary || (pause & exit /b 1)
dotnet src\Clatterfield\bin\Release\net10.0\clatterfield.dll %*
