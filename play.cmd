@echo off
rem Builds and bakes what changed, and starts the game.
call "%~dp0scripts\setup.cmd" || exit /b 1
dotnet run --project "%~dp0src\Desktop" -c Release -- %*
