@echo off
rem Builds and bakes what changed, and starts the game.
call "%~dp0scripts\setup.cmd"
if not errorlevel 1 dotnet run --project "%~dp0src\Desktop" -c Release -- %*
rem After a double click the window would close over the message.
if not %errorlevel% == 0 pause
