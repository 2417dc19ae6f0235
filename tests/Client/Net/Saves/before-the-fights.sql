PRAGMA foreign_keys=OFF;
BEGIN TRANSACTION;
CREATE TABLE world (name TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT ROWID;
CREATE TABLE players (id INTEGER PRIMARY KEY AUTOINCREMENT);
INSERT INTO players VALUES(10001);
CREATE TABLE accounts (digest BLOB PRIMARY KEY, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE) WITHOUT ROWID;
INSERT INTO accounts VALUES(X'ce906314a31d7071a62e3d162c1ead84426c2bc2c4b92ed22b97135a9b186da0',10001);
CREATE TABLE sessions (
    id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
    digest BLOB NOT NULL UNIQUE, used INTEGER NOT NULL DEFAULT 0);
INSERT INTO sessions VALUES(2,10001,X'3cb80ea62367f9a7e2c89051b4b8ffd1ba569247ec041fbf10c4411cdcacce0b',1);
CREATE TABLE receipts (
    session INTEGER NOT NULL REFERENCES sessions ON DELETE CASCADE, number INTEGER NOT NULL, path TEXT NOT NULL, reply TEXT NOT NULL,
    PRIMARY KEY (session, number));
CREATE TABLE documents (
    place INTEGER PRIMARY KEY, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, key TEXT NOT NULL,
    session INTEGER NOT NULL, number INTEGER NOT NULL, value TEXT NOT NULL, UNIQUE (player, key));
INSERT INTO documents VALUES(1,10001,'OPrivateMail',1,3,'[]');
INSERT INTO documents VALUES(2,10001,'Lregist',1,3,'1799236800');
INSERT INTO documents VALUES(3,10001,'Lcountdown_timestemp2',1,3,'639348336001833326');
INSERT INTO documents VALUES(4,10001,'Lcountdown_timestemp4',1,3,'639348336001833326');
INSERT INTO documents VALUES(5,10001,'Lgetgoldtime',1,3,'639348336001833326');
INSERT INTO documents VALUES(6,10001,'Llastclicktime',1,13,'639348336093166294');
INSERT INTO documents VALUES(7,10001,'Sdid',1,3,'ba24e7278eeb43df9660f48fb8c1a1dd');
INSERT INTO documents VALUES(8,10001,'IReplenishStoreID',1,3,'0');
INSERT INTO documents VALUES(9,10001,'OD_h_1',1,3,'{"isResonance":false,"isCrystalSacrifice":false,"l":1,"IsDispatchInUpStarUI":false,"id":1,"c":6001,"level":1,"s":3,"isDisPatch":false}');
INSERT INTO documents VALUES(10,10001,'Ofirstgethero',1,6,'[6001,6002,6003,6004]');
INSERT INTO documents VALUES(11,10001,'OTeam',1,14,'[3,4,1,2]');
INSERT INTO documents VALUES(12,10001,'Imainlv',1,6,'6');
INSERT INTO documents VALUES(13,10001,'Spower',2,3,'628');
INSERT INTO documents VALUES(14,10001,'OD_ct_1',1,3,'{"ID":1,"C":0,"L":[0]}');
INSERT INTO documents VALUES(15,10001,'OD_ct_3',1,3,'{"ID":3,"C":0,"L":[0]}');
INSERT INTO documents VALUES(16,10001,'OD_ct_4',1,3,'{"ID":4,"C":0,"L":[0]}');
INSERT INTO documents VALUES(17,10001,'ILastday',2,4,'4457');
INSERT INTO documents VALUES(18,10001,'Sgold',1,13,'7960');
INSERT INTO documents VALUES(19,10001,'OD_h_2',1,6,'{"isResonance":false,"isCrystalSacrifice":false,"l":1,"IsDispatchInUpStarUI":false,"id":2,"c":6002,"level":1,"s":2,"isDisPatch":false}');
INSERT INTO documents VALUES(20,10001,'OD_h_3',1,6,'{"isResonance":false,"isCrystalSacrifice":false,"l":1,"IsDispatchInUpStarUI":false,"id":3,"c":6003,"level":1,"s":2,"isDisPatch":false}');
INSERT INTO documents VALUES(21,10001,'OD_h_4',1,6,'{"isResonance":false,"isCrystalSacrifice":false,"l":1,"IsDispatchInUpStarUI":false,"id":4,"c":6004,"level":1,"s":2,"isDisPatch":false}');
INSERT INTO documents VALUES(22,10001,'IEquip41011',1,6,'1');
INSERT INTO documents VALUES(23,10001,'Ofirstgetequip',1,6,'[41011]');
INSERT INTO documents VALUES(24,10001,'IItem2101',1,6,'1');
INSERT INTO documents VALUES(25,10001,'IStateItem2101',1,6,'1');
INSERT INTO documents VALUES(26,10001,'Idiamond',1,6,'20');
INSERT INTO documents VALUES(27,10001,'Ibattery',1,10,'0');
INSERT INTO documents VALUES(28,10001,'Llastcrazytime',1,13,'6000000000');
INSERT INTO documents VALUES(29,10001,'DBoxValue0',1,13,'0.01599682428786764');
INSERT INTO documents VALUES(30,10001,'DBoxValue1',1,13,'0.0030228112354961922');
INSERT INTO documents VALUES(31,10001,'DBoxValue2',1,13,'0.0007490151747333584');
INSERT INTO documents VALUES(32,10001,'Lbatterystarttime',1,10,'639348336032333204');
INSERT INTO documents VALUES(33,10001,'ODailyRefresh666',2,9,'{"ID":666,"Value":1799308840}');
INSERT INTO documents VALUES(34,10001,'IAutoHeroTeamUp',1,14,'0');
INSERT INTO documents VALUES(35,10001,'IAlv_team',1,14,'1');
INSERT INTO documents VALUES(36,10001,'ILogindays',2,4,'2');
INSERT INTO documents VALUES(37,10001,'IContinueLogindays',2,4,'2');
INSERT INTO documents VALUES(38,10001,'OTask_Daily1',2,9,'{"ID":1,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(39,10001,'OTask_Daily2',2,9,'{"ID":2,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(40,10001,'OTask_Daily3',2,9,'{"ID":3,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(41,10001,'OTask_Daily4',2,9,'{"ID":4,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(42,10001,'OTask_Daily5',2,9,'{"ID":5,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(43,10001,'OTask_Daily6',2,9,'{"ID":6,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(44,10001,'OTask_Daily7',2,9,'{"ID":7,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(45,10001,'OTask_Daily8',2,9,'{"ID":8,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(46,10001,'OTask_Daily9',2,9,'{"ID":9,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(47,10001,'OTask_Daily10',2,9,'{"ID":10,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(48,10001,'OTask_Daily11',2,9,'{"ID":11,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(49,10001,'OTask_Daily12',2,9,'{"ID":12,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(50,10001,'OTask_Daily13',2,9,'{"ID":13,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(51,10001,'OTask_Daily14',2,9,'{"ID":14,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(52,10001,'OTask_Daily15',2,9,'{"ID":15,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(53,10001,'OTask_Daily31',2,9,'{"ID":31,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(54,10001,'OTask_Daily32',2,9,'{"ID":32,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(55,10001,'OTask_Daily33',2,9,'{"ID":33,"Value":0,"isDnoe":false}');
INSERT INTO documents VALUES(56,10001,'OTask_Daily34',2,9,'{"ID":34,"Value":0,"isDnoe":false}');
CREATE TABLE mails (
    id INTEGER PRIMARY KEY AUTOINCREMENT, player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
    title TEXT NOT NULL, body TEXT NOT NULL, item INTEGER NOT NULL, amount INTEGER NOT NULL, used INTEGER NOT NULL DEFAULT 0);
INSERT INTO mails VALUES(1,10001,'mail_welcome_title','mail_welcome_text',2000,300,0);
CREATE TABLE draws (
    player INTEGER PRIMARY KEY REFERENCES players ON DELETE CASCADE, since_hero INTEGER NOT NULL DEFAULT 0, since_epic INTEGER NOT NULL DEFAULT 0,
    since_legend INTEGER NOT NULL DEFAULT 0, free_day INTEGER NOT NULL DEFAULT 0, free_taken INTEGER NOT NULL DEFAULT 0);
CREATE TABLE towers (
    player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, tower TEXT NOT NULL, score INTEGER NOT NULL, reached INTEGER NOT NULL,
    heroes TEXT NOT NULL, levels TEXT NOT NULL, PRIMARY KEY (player, tower)) WITHOUT ROWID;
CREATE TABLE fighters (
    player INTEGER PRIMARY KEY REFERENCES players ON DELETE CASCADE, credit INTEGER NOT NULL, power INTEGER NOT NULL DEFAULT 0, lineup TEXT,
    fit INTEGER NOT NULL DEFAULT 0, fought INTEGER NOT NULL DEFAULT 0, best_badge INTEGER NOT NULL DEFAULT 0,
    paid_badge INTEGER NOT NULL DEFAULT 0, next_attack INTEGER);
CREATE TABLE offers (
    player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, rival INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
    PRIMARY KEY (player, rival)) WITHOUT ROWID;
CREATE TABLE duels (
    player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, time INTEGER NOT NULL, rival INTEGER NOT NULL REFERENCES players ON DELETE CASCADE,
    won INTEGER NOT NULL, change INTEGER NOT NULL, power INTEGER NOT NULL, lineup TEXT NOT NULL, revengeable INTEGER NOT NULL, PRIMARY KEY (player, time));
CREATE TABLE awards (
    player INTEGER NOT NULL REFERENCES players ON DELETE CASCADE, season INTEGER NOT NULL, credit INTEGER NOT NULL, claimed INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (player, season)) WITHOUT ROWID;
DELETE FROM sqlite_sequence;
INSERT INTO sqlite_sequence VALUES('players',10001);
INSERT INTO sqlite_sequence VALUES('mails',1);
INSERT INTO sqlite_sequence VALUES('sessions',2);
CREATE INDEX sessions_of_player ON sessions (player);
CREATE INDEX mails_of_player ON mails (player);
CREATE INDEX arena_board ON fighters (credit DESC, player);
COMMIT;
